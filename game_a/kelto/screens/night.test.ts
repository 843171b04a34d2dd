import { expect, test, vi } from "vitest";
import { loop } from "#engine/time";
import { passNight, untilDawn } from "./night";

test("it is light again when the last of several nights is over", async () => {
  // There is no page on which the nights could be seen.
  vi.spyOn(console, "error").mockReturnValue();
  const onDawn = vi.fn();
  passNight();
  void untilDawn().then(onDawn);
  await loop.step(1.5);
  passNight();
  await loop.step(1.5);
  expect(onDawn).not.toHaveBeenCalled();
  await loop.step(0.5);
  expect(onDawn).toHaveBeenCalledOnce();
});
