import { expect, it, vi } from "vitest";
import { ease, loop, stopTweens, tween } from ".";

it("reads start values when a step begins, writes only its own, and ends exactly before calling back", async () => {
  const thing = { x: 0, y: 0 };
  const atEnd = vi.fn();
  tween(thing)
    .delay(0.5)
    .by(1, { x: 0.1 }, { easing: ease.elasticOut })
    .call(() => atEnd({ ...thing }))
    .start();
  Object.assign(thing, { x: 0.2, y: 7 });
  await loop.step(1.5);
  expect(atEnd.mock.calls).toEqual([[{ x: 0.2 + 0.1, y: 7 }]]);
});

it("repeats there and back without drifting, and waits for the longest of parallel steps", async () => {
  const thing = { x: 0, y: 0 };
  const done = vi.fn();
  const swing = tween(thing).by(0.11, { x: 10 }).andBack().repeat(5);
  tween(thing)
    .parallel(swing, tween(thing).to(0.5, { y: 1 }))
    .call(done)
    .start();
  await loop.step(1.05);
  expect(done).not.toHaveBeenCalled();
  await loop.step(0.05);
  expect([thing, done.mock.calls.length]).toEqual([{ x: 0, y: 1 }, 1]);
});

it.each([
  ["is stopped", (thing: object) => stopTweens(thing)],
  ["loses its target", (thing: object) => Object.assign(thing, { isValid: false })],
])("calls nothing more when it %s, even within a tick", async (_, end) => {
  const thing = { x: 0 };
  const later = vi.fn();
  tween(thing)
    .to(0.1, { x: 1 })
    .call(() => end(thing))
    .call(later)
    .set({ x: 2 })
    .start();
  await loop.step(1);
  expect([thing.x, later.mock.calls.length]).toEqual([1, 0]);
});

it("doesn't block if an endless repetition has no duration", async () => {
  const round = vi.fn();
  const endless = tween({}).call(round).forever().start();
  await loop.step(0.1);
  endless.stop();
  expect(round).toHaveBeenCalledTimes(6);
});

it.each(Object.entries(ease))("%s leads from 0 to 1", (_, easing) => {
  expect(easing(0)).toBeCloseTo(0);
  expect(easing(1)).toBeCloseTo(1);
});
