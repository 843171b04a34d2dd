/** A target on the dial, in degrees counter-clockwise from the pointer's start position. */
export interface Arc {
  start: number;
  end: number;
}

const ARCS = 4;
/** In automatic play, the pointer is stopped at most this far from the middle of a target. */
const MARGIN = 5;

/**
 * Creates targets that are evenly distributed and have a total size of `area` degrees. The first is at the start
 * position.
 */
export function arcsOf(area: number): Arc[] {
  const half = area / ARCS / 2;
  return Array.from({ length: ARCS }, (_, i) => ({ start: 90 * i - half, end: 90 * i + half }));
}

/** Both ends are included. */
export function isWithin({ start, end }: Arc, angle: number): boolean {
  const place = angle % 360;
  return (start <= place && place <= end) || start + 360 <= place;
}

/**
 * How far behind the pointer the middle of the arc lies, if its last turn has leapt over the arc's heart, as on a slow
 * phone; 0 while it is within the heart. Null if it hasn't reached it.
 */
export function beyondHeart({ start, end }: Arc, angle: number, turn: number): number | null {
  const half = Math.min(MARGIN, (end - start) / 2);
  const entered = (((angle - (start + end) / 2 + half) % 360) + 360) % 360;
  if (entered <= 2 * half) return 0;
  return entered < turn ? entered - half : null;
}
