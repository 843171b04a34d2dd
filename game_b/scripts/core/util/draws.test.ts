/*
 * Checks the random helpers by drawing many times and comparing rounded frequencies, and by
 * testing properties that hold for any draw, such as distinct numbers or the sum of dice.
 */
import { beforeEach, expect, it } from "vitest";
import { seededRandom, setRandomSource } from "#engine/time";
import { getRandomDiceArr, getWeightIndex, isTriggerProb, randomInt, randomIntArr } from "./draws";

const DRAWS = 10_000;

/** The fraction of each result, in tenths. */
function shares(draw: () => unknown): Record<string, number> {
  const counts: Record<string, number> = {};
  for (let time = 0; time < DRAWS; time++) {
    const outcome = String(draw());
    counts[outcome] = (counts[outcome] ?? 0) + 1;
  }
  return Object.fromEntries(
    Object.entries(counts).map(([outcome, count]) => [outcome, Math.round((count / DRAWS) * 10)]),
  );
}

// A fixed seed before each test makes the frequencies the same in every run.
beforeEach(() => setRandomSource(seededRandom(7)));

// Frequencies are in tenths and reflect the rounding in `randomInt`. Weights 2, 2, 2 draw from 1
// to 6, where 1 and 6 have half the chance of the others, hence 3, 4, 3.
it.each([
  ["a whole number", () => randomInt(0, 1), { 0: 5, 1: 5 }],
  ["the ends of a range", () => randomInt(0, 5), { 0: 1, 1: 2, 2: 2, 3: 2, 4: 2, 5: 1 }],
  ["the first and the last weight", () => getWeightIndex([2, 2, 2]), { 0: 3, 1: 4, 2: 3 }],
  ["one weight", () => getWeightIndex([3]), { 0: 10 }],
  ["no weights", () => getWeightIndex([]), { null: 10 }],
  ["a percentage", () => isTriggerProb(50), { true: 5, false: 5 }],
  ["certainty", () => isTriggerProb(1), { true: 10 }],
  ["no chance", () => isTriggerProb(undefined), { false: 10 }],
])("draws %s with the expected frequency", (_, draw, expected) => {
  expect(shares(draw)).toEqual(expected);
});

it("draws different numbers", () => {
  expect(randomIntArr(1, 8).sort()).toEqual([1, 2, 3, 4, 5, 6, 7, 8]);
  for (let time = 0; time < 50; time++) expect(new Set(randomIntArr(0, 3, 2)).size).toBe(2);
  // A reversed range and a count of 0 both give an empty list.
  expect([randomIntArr(5, 3), randomIntArr(1, 8, 0)]).toEqual([[], []]);
});

it("splits a total into dice, up to all sixes", () => {
  for (const total of [3, 6, 21, 30, 36, 50]) {
    const dice = getRandomDiceArr(total);
    expect(dice.every((face) => face >= 1 && face <= 6)).toBe(true);
    // Six dice show at least 6 and at most 36, so 3 becomes 6 and 50 becomes 36.
    expect(dice.reduce((sum, face) => sum + face)).toBe(Math.min(36, Math.max(6, total)));
  }
});
