import { getWeightValue } from "../../util/draws";

interface Weighted {
  Weight: number;
}

/** Draws one row by weight. */
export function drawRow<Row extends Weighted>(rows: readonly Row[]): Row | undefined {
  return getWeightValue(
    rows.map(({ Weight }) => Weight),
    rows,
  );
}

/** Draws different rows by weight. Returns fewer if there aren't enough. */
export function drawDistinct<Row extends Weighted>(rows: readonly Row[], count: number): Row[] {
  const drawable = rows.filter(({ Weight }) => Weight > 0);
  return collect(Math.min(count, drawable.length), () => drawRow(drawable));
}

/** Draws until there are `count` different rows, or a draw yields none. */
export function collect<Row>(count: number, draw: () => Row | undefined): Row[] {
  const rows = new Set<Row>();
  while (rows.size < count) {
    const row = draw();
    if (!row) break;
    rows.add(row);
  }
  return [...rows];
}
