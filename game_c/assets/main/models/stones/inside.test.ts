/*
 * Checks over 100 seeds that the vein of a trace stone covers a reasonable share of the pattern's
 * middle.
 */
import { expect, test } from "vitest";
import { Inside } from "./inside";
import { TRACE } from "./kinds";

/** The middle of the pattern, which both ends of a stone show. */
const SEEN = Array.from({ length: 64 * 64 }, (_, pixel) => pixel).filter(
  (pixel) => Math.hypot((pixel % 64) - 31.5, Math.floor(pixel / 64) - 31.5) < 12,
);

test("a trace of jade is visible in every stone, and leaves some rock", () => {
  for (let stone = 0; stone < 100; stone++) {
    const { pixels } = new Inside(1e9 + stone * 2_999_999, TRACE).pattern;
    // The fourth byte holds the vein's field. 140 of 255 is about 0.55, just above the 0.5 where a
    // layer starts to cover.
    const share = SEEN.filter((pixel) => pixels[pixel * 4 + 3] > 140).length / SEEN.length;
    expect(share, `stone ${stone}`).toBeGreaterThan(0.08);
    expect(share, `stone ${stone}`).toBeLessThan(0.95);
  }
});
