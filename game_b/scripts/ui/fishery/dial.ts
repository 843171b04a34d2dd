/** Degrees of the pointer: from its place at rest, against the clock. */
export interface Arc {
  start: number;
  end: number;
}

const ARCS = 4;
/** The automatic player stays this near to an arc's middle. */
const MARGIN = 5;

/** Evenly round the dial, and so many degrees wide in all. The first lies across the place at rest. */
export function arcsOf(area: number): Arc[] {
  const half = area / ARCS / 2;
  return Array.from({ length: ARCS }, (_, i) => ({ start: 90 * i - half, end: 90 * i + half }));
}

/** Its ends belong to it. */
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
