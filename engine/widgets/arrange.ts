import type { Size } from "../math";

interface Grid extends Size {
  runs: "down" | "right";
  /** The number of items per line. With "fit", a line ends where the next item has no space. */
  columns: number | "fit";
  columnGap: number;
  lineGap: number;
  margin: number;
  align: "start" | "center" | "end";
}

const SHARES = { start: 0, center: 0.5, end: 1 };

/**
 * Returns the position of each item's top left corner, along and across the direction of the list, and the length of
 * the list.
 */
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
    // The items of an incomplete last line are aligned with the columns above.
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
