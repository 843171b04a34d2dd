import type { Keys } from "#engine/figures";

const later = (keys: number[][], by: number): Keys =>
  keys
    .map(([time, value]) => [(time + by) % 100, value])
    .sort((a, b) => a[0] - b[0])
    .flat();
type Foot = "nearF" | "farF" | "nearH" | "farH";
/** One step of a foot. From `by` percent on it stands and moves backwards below the body, then it swings forwards. */
export const step = (foot: Foot, by: number, reach: number, lift: number, stands = 60) => ({
  [`${foot}X`]: later(
    [
      [0, reach],
      [stands * 0.25, reach * 0.5],
      [stands * 0.5, 0],
      [stands * 0.75, -reach * 0.5],
      [stands, -reach],
      [stands + (100 - stands) * 0.5, reach * 0.1],
      [96, reach * 1.04],
    ],
    by,
  ),
  [`${foot}Y`]: later(
    [
      [0, 0],
      [stands, 0],
      [stands + (100 - stands) * 0.4, -lift],
      [stands + (100 - stands) * 0.8, -lift * 0.4],
    ],
    by,
  ),
});
