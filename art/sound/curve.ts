/** Smoothstep: 0 up to `x` = 0, 1 from `x` = 1 on. */
export function smooth(x: number): number {
  const inside = Math.min(1, Math.max(0, x));
  return inside * inside * (3 - 2 * inside);
}

/** A smoothstep between two points in time. */
export const rising = (second: number, from: number, to: number) => smooth((second - from) / (to - from));
