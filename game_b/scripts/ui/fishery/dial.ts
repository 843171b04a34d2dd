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

export function heartOf({ start, end }: Arc): Arc {
  const [middle, half] = [(start + end) / 2, Math.min(MARGIN, (end - start) / 2)];
  return { start: middle - half, end: middle + half };
}
