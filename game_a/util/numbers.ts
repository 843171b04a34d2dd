export { lerp, toDegrees as rad2deg, toRadians as deg2rad } from "#engine/math";

const NEARLY = 1e-10;

/** The bounds may come in either order. */
export function clamp(value: number, a: number, b: number): number {
  return Math.max(Math.min(a, b), Math.min(Math.max(a, b), value));
}

/** From 0 up to, but without, `size`. */
export function wrap(value: number, size: number): number {
  return ((value % size) + size) % size;
}

/** For whole numbers; both bounds belong to the round. */
export function loopValue(value: number, min: number, max: number): number {
  return min + wrap(value - min, max - min + 1);
}

/** For reals. `max` itself stays; whole rounds beyond it end on `min`. */
export function loopValuef(value: number, min: number, max: number): number {
  const range = max - min;
  if (range <= NEARLY) return min;
  if (value >= min - NEARLY && value < max + NEARLY) return value;
  const along = wrap(value - min, range);
  return range - along < NEARLY ? min : min + along;
}

/** The whole numbers that span both bounds; of one number, so many from 0 on. */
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

/** Takes the noise off a value that is nearly a number of hundredths. */
export function toSafeInt(value: number): number {
  const near = Math.round(value * 100) / 100;
  return Math.abs(value - near) < 0.0001 ? near : value;
}

export function signSeg(value: number, deadZone = 0.01): number {
  return Math.abs(value) > deadZone ? Math.sign(value) : 0;
}
