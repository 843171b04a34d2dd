import { expect, test } from "vitest";
import { Lips } from "./lips";

/** All shapes of the mouth while this is spoken. */
function shapes(own?: string): Set<string> {
  const lips = new Lips("二舅！二舅你醒醒！天大的事，先吃面。", 4);
  return new Set(Array.from({ length: 200 }, () => lips.advance(0.02, own)));
}

test("who is sad or grave doesn't smile while speaking, neither at vowels nor in pauses", () => {
  expect(shapes()).toEqual(new Set(["ah", "ee", "oh", "mm", "rest"]));
  expect(shapes("sad")).toEqual(new Set(["oh", "sad"]));
  expect(shapes("mm")).toEqual(new Set(["oh", "mm"]));
});
