/*
 * Checks that alertErrors compares errors by their text: the two "no saw" errors are separate
 * objects, yet only the first is shown.
 */
import { expect, test, vi } from "vitest";
import { guard } from "#engine/events";
import { page } from "#engine/page";
import { alertErrors } from "./alert-errors";

test("a repeated error is shown only once", () => {
  vi.spyOn(console, "error").mockImplementation(() => {});
  const alert = vi.spyOn(page, "alert");
  alertErrors();
  for (const message of ["no saw", "no saw", "no stone"])
    guard(() => {
      throw new Error(message);
    });
  expect(alert.mock.calls).toEqual([["Error: no saw"], ["Error: no stone"]]);
});
