// Simple carvings, without faces or ornaments.
import { blob, box, curve, mirrored, oval, stalk, symmetric } from "#art/kit";
import type { Carving } from "./carving";

/**
 * Takes half sizes around the origin: `plate(58, 92, 16)` is a box from -58, -92 that is 116 wide
 * and 184 high.
 */
const plate = (across: number, down: number, corner: number) => box(-across, -down, 2 * across, 2 * down, corner);

/**
 * The band is 95 - 65 = 30 wide.
 */
export const bracelet = (): Carving => ({ forms: [[oval(0, 0, 95), 17, 15]], hole: oval(0, 0, 65) });

export const buckle = (): Carving => ({ forms: [[oval(0, 0, 92), 22, 36]], hole: oval(0, 0, 23) });

/**
 * The cut runs 11 inside the edge on all sides (58 - 47 and 92 - 81). The drill hole reaches up to
 * -75.5, so it stays below the cut's upper line at -81.
 */
export const plaque = (): Carving => ({
  forms: [[plate(58, 92, 16), 13, 11]],
  cuts: [[plate(47, 81, 10), 1.6, 1.4]],
  drill: oval(0, -70, 5.5),
});

/**
 * The hole must fit the narrow tip, which is about 14 wide on either side of the middle at -66.
 */
export const drop = (): Carving => ({
  forms: [[symmetric([0, -96, 7, -82, 20, -54, 44, -16, 60, 24, 54, 62, 30, 87, 0, 95]), 40, 52]],
  drill: oval(0, -66, 5.5),
});

export const bead = (): Carving => ({ forms: [[oval(0, 0, 84), 74, 84]], drill: oval(-6, -58, 15, 8) });

export function lock(): Carving {
  // The bow ends at 50, -20, below the body's upper edge at 50, -34, so the two overlap without a
  // gap.
  const bow = mirrored(stalk([0, -84, 8, 32, -78, 8, 50, -54, 8, 50, -20, 8]));
  const body = symmetric([
    0, -26, 22, -34, 50, -34, 76, -40, 93, -24, 88, -2, 74, 6, 76, 30, 62, 52, 36, 62, 16, 62, 0, 78,
  ]);
  return {
    forms: [
      [bow, 13, 8],
      [body, 17, 16, 3],
    ],
    cuts: [
      [mirrored(curve([86, -18, 76, -28, 66, -20, 70, -10, 78, -14])), 3, 4],
      [symmetric([0, -12, 24, -20, 50, -18, 62, 4, 60, 28, 48, 42, 28, 48, 12, 48, 0, 58]), 2.2, 3],
    ],
    drill: `${oval(0, 12, 9)}M-4 14L4 14L8 36L-8 36Z`,
  };
}

/**
 * The upper bulb ends at -8 and the lower one begins at -14. This overlap of 6 joins them.
 */
export const gourd = (): Carving => ({
  forms: [
    [stalk([0, -66, 6, 2, -80, 5, 12, -92, 5]), 10, 6],
    [symmetric([0, -70, 18, -66, 33, -48, 32, -28, 20, -12, 0, -8]), 30, 33],
    [symmetric([0, -14, 22, -10, 48, 10, 60, 42, 52, 72, 30, 90, 0, 96]), 44, 58],
    [blob([14, -14, 30, -30, 54, -34, 74, -22, 62, -6, 40, -2]), 12, 9, 22],
  ],
  cuts: [
    [curve([18, -14, 38, -18, 64, -22]), 2, 3.4],
    [curve([-18, -13, 0, -8, 16, -12]), 3, 4],
  ],
});
