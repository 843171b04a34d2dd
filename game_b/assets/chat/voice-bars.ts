/*
 * Builds four bars that swing in a loop of 0.6 s. `HEIGHTS` and `SWINGS` belong together by index.
 */
import { thing } from "#engine/figures";
import { at, shape } from "#engine/layout";

const HEIGHTS = [18, 34, 24, 42];

/** The height of each bar over time, as a fraction of its resting height. */
const SWINGS = [
  [1, 2, 0.7, 1.7, 1],
  [1, 0.5, 1.15, 0.6, 1],
  [1, 1.6, 0.6, 1.5, 1],
  [1, 0.45, 0.95, 0.4, 1],
];

/**
 * Puts a value at every 25 %, so a swing needs five to reach 100. Equal first and last values let
 * the loop repeat without a jump.
 */
const keys = (swing: number[]) => swing.flatMap((share, at) => [at * 25, share]);

export const voiceBars = thing({
  size: [44, 44],
  parts: HEIGHTS.map((height, i) =>
    shape(`bar${i}`, { ...at(-18 + i * 12, 22, 7, height), fill: "#2f9a6a", radius: Number.POSITIVE_INFINITY }),
  ),
  animations: {
    play: {
      length: 0.6,
      loop: true,
      moves: Object.fromEntries(SWINGS.map((swing, i) => [`bar${i}`, { scaleY: keys(swing) }])),
    },
  },
});
