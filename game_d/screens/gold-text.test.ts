/*
 * Checks goldText on both sides of its unit limits, and its rounding down.
 */
import { expect, test } from "vitest";
import { goldText } from "./gold-text";

test.each([
  [999, "999"],
  [1099, "1.0k"],
  [12_345, "12.3k"],
  [999_999, "999.9k"],
  [1_000_000, "1.0M"],
  [1_294_567, "1.2M"],
])("%i gold reads %s", (gold, text) => expect(goldText(gold)).toBe(text));
