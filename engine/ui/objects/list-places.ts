import type { Size } from "../../math";

interface Grid extends Size {
  runs: "down" | "right";
  columns: number;
  columnGap: number;
  lineGap: number;
  margin: number;
  align: "start" | "center" | "end";
}

const SHARES = { start: 0, center: 0.5, end: 1 };

/** The corner of each item, along and across the way that the list runs, and the length of the whole. */
export function arrange(items: readonly Size[], grid: Grid): { places: Place[]; length: number } {
  const [breadth, depth] = grid.runs === "down" ? (["width", "height"] as const) : (["height", "width"] as const);
  const columns = Math.max(1, grid.columns);
  const places: Place[] = [];
  let along = grid.margin;
  for (let first = 0; first < items.length; first += columns) {
    const line = items.slice(first, first + columns);
    // A short last line keeps to the columns of the full ones.
    const model = line.length < columns ? items.slice(0, columns) : line;
    const taken = model.reduce((sum, item) => sum + item[breadth] + grid.columnGap, -grid.columnGap);
    let across = (grid[breadth] - taken) * SHARES[grid.align];
    for (const item of line) {
      places.push({ across, along });
      across += item[breadth] + grid.columnGap;
    }
    along += Math.max(...line.map((item) => item[depth])) + grid.lineGap;
  }
  return { places, length: along - grid.lineGap + grid.margin };
}

interface Place {
  across: number;
  along: number;
}
