import { getWeightValue } from "../../util/draws";

interface Weighted {
  Weight: number;
}

/** One row by weight. */
export function drawRow<Row extends Weighted>(rows: readonly Row[]): Row | undefined {
  return getWeightValue(
    rows.map(({ Weight }) => Weight),
    rows,
  );
}

/** Different rows by weight; fewer when no more can be drawn. */
export function drawDistinct<Row extends Weighted>(rows: readonly Row[], count: number): Row[] {
  const drawable = rows.filter(({ Weight }) => Weight > 0);
  return collect(Math.min(count, drawable.length), () => drawRow(drawable));
}

/** Draws until so many different rows are in, or a draw gives none. */
export function collect<Row>(count: number, draw: () => Row | undefined): Row[] {
  const rows = new Set<Row>();
  while (rows.size < count) {
    const row = draw();
    if (!row) break;
    rows.add(row);
  }
  return [...rows];
}
