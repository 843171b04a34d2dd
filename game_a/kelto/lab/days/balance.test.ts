import { expect, test, vi } from "vitest";
import { playDays } from "./play-days";
import { PLAYERS } from "./players";

test.each([
  ["sensible", 16, false],
  ["dealing", 16, true],
  ["reckless", 10, true],
] as const)("the %s player, in %i days, meets the loss window: %s", { timeout: 60_000 }, (player, days, loses) => {
  for (const level of ["log", "warn"] as const) vi.spyOn(console, level).mockReturnValue();
  expect(playDays(PLAYERS[player], days, 7).some(({ lost }) => lost)).toBe(loses);
});
