export { lerp, toDegrees as rad2deg, toRadians as deg2rad } from "#engine/math";

const NEARLY = 1e-10;

/** The bounds may be given in either order. */
export function clamp(value: number, a: number, b: number): number {
  return Math.max(Math.min(a, b), Math.min(Math.max(a, b), value));
}

/** Wraps a value into [0, size). */
export function wrap(value: number, size: number): number {
  return ((value % size) + size) % size;
}

/** Wraps an integer; both bounds are included in the range. */
export function loopValue(value: number, min: number, max: number): number {
  return min + wrap(value - min, max - min + 1);
}

/** Wraps a real number. `max` itself isn't changed, but its multiples beyond become `min`. */
export function loopValuef(value: number, min: number, max: number): number {
  const range = max - min;
  if (range <= NEARLY) return min;
  if (value >= min - NEARLY && value < max + NEARLY) return value;
  const along = wrap(value - min, range);
  return range - along < NEARLY ? min : min + along;
}

/** All integers from one bound to the other; with one argument, that many from 0 on. */
export function irange(from: number, to?: number): number[] {
  if (to === undefined) return irange(0, from - 1);
  const first = Math.floor(from);
  return Array.from({ length: Math.ceil(to) - first + 1 }, (_, step) => first + step);
}

export function bool2num(flag: unknown): 0 | 1 {
  return flag ? 1 : 0;
}

export function trimBigNumber(value: number, decimals = 2): number {
  return Number(value.toFixed(decimals));
}

/** Removes rounding errors from a value with two decimals. */
export function toSafeInt(value: number): number {
  const near = Math.round(value * 100) / 100;
  return Math.abs(value - near) < 0.0001 ? near : value;
}

export function signSeg(value: number, deadZone = 0.01): number {
  return Math.abs(value) > deadZone ? Math.sign(value) : 0;
}
