/** A step without corners: 0 until `x` is 0, 1 from 1 on. */
export function smooth(x: number): number {
  const inside = Math.min(1, Math.max(0, x));
  return inside * inside * (3 - 2 * inside);
}

/** The same step between two moments. */
export const rising = (second: number, from: number, to: number) => smooth((second - from) / (to - from));
