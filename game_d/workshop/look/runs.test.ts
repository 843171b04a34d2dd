import { expect, test } from "vitest";
import { evenRuns } from "./runs";

/** A flat part, a step, a slope and a curve, each 50 slices long. `place` counts sides from the right. */
function heightAt(place: number, isRightSide: boolean): number {
  if (place < 50 || (place === 50 && !isRightSide)) return 1;
  return place <= 100 ? 0.5 - (place - 50) / 200 : 0.25 + (place - 100) ** 2 / 20_000;
}

test("slices are grouped along straight lines, but not across a step", () => {
  const slices = Array.from({ length: 150 }, (_, k) => k);
  const right = slices.map((k) => heightAt(k, true));
  const left = slices.map((k) => heightAt(k + 1, false));
  const runs = evenRuns({ left, right }, [0.001]);
  expect(runs.flatMap(([first, last]) => slices.slice(first, last + 1))).toEqual(slices);
  expect(runs.slice(0, 2)).toEqual([
    [0, 49],
    [50, expect.closeTo(99, -1)],
  ]);
  expect(runs.length).toBeLessThan(15);
  for (const [first, last] of runs)
    for (let k = first; k <= last; k++) {
      const drawn = right[first] + ((left[last] - right[first]) * (k + 1 - first)) / (last + 1 - first);
      expect(Math.abs(drawn - left[k])).toBeLessThan(0.0021);
    }
});
