/*
 * Plays seeded runs of the shop's days and checks its economy by shares of runs and stones, not by
 * exact sums. Each run is a list of day reports, and its seed is its index, so the same runs are
 * played each time. The last test skips the days and carves the first stones directly.
 */
import { beforeEach, expect, test, vi } from "vitest";
import { FIRST_STONES } from "../../record/first-stones";
import { STONE_NORMAL_PRICE_RANGE } from "../../tuning";
import { SimulatedStone } from "../simulated-stone";
import { type DayReport, playDays } from "./play-days";
import { PLAYERS } from "./players";

beforeEach(() => {
  for (const level of ["log", "warn"] as const) vi.spyOn(console, level).mockReturnValue();
});

const play = (player: keyof typeof PLAYERS, days: number, seeds: number): DayReport[][] =>
  Array.from({ length: seeds }, (_, seed) => playDays(PLAYERS[player], days, seed));
/**
 * A run goes on after a loss, because the player is given gold to continue, so every day has to be
 * looked at.
 */
const isSolvent = (reports: DayReport[]) => !reports.some(({ lost }) => lost);
const shareOf = <Item>(items: Item[], counts: (item: Item) => boolean) => items.filter(counts).length / items.length;

test("most careful players stay solvent, and the profit of a single stone varies widely", { timeout: 180_000 }, () => {
  const runs = play("sensible", 10, 6);
  // Five solvent runs of six give 0.83 and pass; four give 0.67 and fail.
  expect(shareOf(runs, isSolvent)).toBeGreaterThanOrEqual(0.8);
  const returns = runs.flat().flatMap((day) => day.returns);
  expect(shareOf(returns, (times) => times < 1)).toBeGreaterThan(0.12);
  expect(shareOf(returns, (times) => times < 1)).toBeLessThan(0.4);
  expect(Math.max(...returns)).toBeGreaterThan(10);
});

test.each([
  ["reckless", 10],
  ["dealing", 16],
] as const)("hardly any %s player stays solvent for %i days", { timeout: 60_000 }, (player, days) => {
  // Two solvent runs of twelve give 0.17 and pass; three give 0.25 and fail.
  expect(shareOf(play(player, days, 12), isSolvent)).toBeLessThanOrEqual(0.2);
});

test("the first stone of a new player always makes a profit", () => {
  const [, dearest] = STONE_NORMAL_PRICE_RANGE;
  for (const seed of FIRST_STONES.seeds) {
    const [{ price }] = new SimulatedStone({ seed, quality: FIRST_STONES.quality }).carve({ tries: 30 });
    expect(price, seed).toBeGreaterThan(dearest);
  }
});
