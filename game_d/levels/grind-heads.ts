/** The profile of a tool head, which determines both its look and what it cuts. */
export interface HeadShape {
  /** Half its width. */
  readonly reach: number;
  /**
   * How far it extends below its shaft at `d`, the x of the head minus that of the wood. For a normally mounted head,
   * -d is the x in its own space.
   */
  depth(d: number): number;
  /** Sparks also appear on wood that is at most this far below the head. */
  readonly margin: number;
}

/** Heads 1 to 8. */
export const GRIND_HEADS: readonly HeadShape[] = [
  { reach: 0.2375, margin: 0.05, depth: (d) => 0.28 + (0.2375 + d) / 19 }, // slanted a little
  { reach: 0.09, margin: 0.05, depth: (d) => 0.33 - 10 * d * d }, // narrow, round
  { reach: 0.25, margin: 0.05, depth: (d) => 0.075 + (0.25 - d) ** 2 }, // hollow bevel
  { reach: 0.2375, margin: 0.05, depth: () => 0.3 }, // flat
  { reach: 0.225, margin: 0.02, depth: (d) => 0.06 + (0.25 * (0.2375 + d)) / 0.475 }, // straight bevel
  { reach: 0.08, margin: 0.05, depth: () => 0.25 }, // narrow, flat
  { reach: 0.08, margin: 0.05, depth: (d) => 0.29 - (14 / 15) * Math.abs(d) }, // pointed
  { reach: 0.2375, margin: 0.05, depth: (d) => Math.sqrt(0.325 ** 2 - d * d) }, // barrel
];

/** Height of the shaft while a head works. */
export const SHAFT_HEIGHT = 1.5;

/** Returns the head for a number in a recipe. Negative numbers are mounted the other way round. */
export function mountedHead(number: number): HeadShape {
  const head = GRIND_HEADS[Math.abs(number) - 1];
  return number > 0 ? head : { ...head, depth: (d) => head.depth(-d) };
}

/** Rounded to avoid floating-point errors: wood exactly at the edge of the head isn't touched. */
export const reaches = (head: HeadShape, d: number): boolean => Math.abs(d) < head.reach - 1e-9;
