import { expect, test, vi } from "vitest";
import { playDays } from "./play-days";
import { PLAYERS } from "./players";

test.each([7, 8])(
  "with seed %i the sensible player lasts ten days, and the reckless one doesn't",
  { timeout: 60_000 },
  (seed) => {
    for (const level of ["log", "warn"] as const) vi.spyOn(console, level).mockReturnValue();
    const loses = (player: keyof typeof PLAYERS) => playDays(PLAYERS[player], 10, seed).some(({ lost }) => lost);
    expect([loses("sensible"), loses("reckless")]).toEqual([false, true]);
  },
);
