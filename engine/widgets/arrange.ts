import type { Size } from "../math";

interface Grid extends Size {
  runs: "down" | "right";
  /** Items in a line; "fit" begins a new line where the next item finds no room. */
  columns: number | "fit";
  columnGap: number;
  lineGap: number;
  margin: number;
  align: "start" | "center" | "end";
}

const SHARES = { start: 0, center: 0.5, end: 1 };

/** The corner of each item, along and across the way that the list runs, and the length of the whole. */
export function arrange(items: readonly Size[], grid: Grid): { places: Place[]; length: number } {
  const [breadth, depth] = grid.runs === "down" ? (["width", "height"] as const) : (["height", "width"] as const);
  const { columns, columnGap } = grid;
  const lengthOf = (line: readonly Size[]) => line.reduce((sum, item) => sum + item[breadth] + columnGap, -columnGap);
  const endOfLine = (first: number): number => {
    if (columns !== "fit") return first + Math.max(1, columns);
    let end = first + 1;
    while (end < items.length && lengthOf(items.slice(first, end + 1)) <= grid[breadth]) end++;
    return end;
  };
  const places: Place[] = [];
  let along = grid.margin;
  for (let first = 0, end = 0; first < items.length; first = end) {
    end = endOfLine(first);
    const line = items.slice(first, end);
    // A short last line keeps to the columns of the full ones.
    const model = columns !== "fit" && line.length < columns ? items.slice(0, columns) : line;
    let across = (grid[breadth] - lengthOf(model)) * SHARES[grid.align];
    for (const item of line) {
      places.push({ across, along });
      across += item[breadth] + columnGap;
    }
    along += Math.max(...line.map((item) => item[depth])) + grid.lineGap;
  }
  return { places, length: along - grid.lineGap + grid.margin };
}

interface Place {
  across: number;
  along: number;
}
