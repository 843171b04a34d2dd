import type { Size } from "#engine/math";
import { alphaBetween, type Pixels } from "./pixels";

/** A square grid over the mask, row by row from the top left; 1 where a cell lies well inside the stone. */
export interface Cells {
  n: number;
  valid: Uint8Array;
  totalValid: number;
}

export interface ValuationGrid extends Cells {
  maskW: number;
  maskH: number;
  /** 1 where the cell is valid and contains any paint. */
  painted: Uint8Array;
}

/** A valid cell has this many cells of stone around it on every side. */
const MARGIN = 2;

/** The index of the pixel at the centre of a cell, along a side of `length` pixels. */
export function middleOfCell(index: number, n: number, length: number): number {
  return Math.min(length - 1, Math.floor(((index + 0.5) / n) * length));
}

/** `shape` is stretched to the size of the canvas; pixels with at least `leastAlpha` belong to the stone. */
export function findValidCells(shape: Pixels, canvas: Size, n: number, leastAlpha: number): Cells {
  const inShape = (index: number, side: "width" | "height") =>
    ((middleOfCell(index, n, canvas[side]) + 0.5) / canvas[side]) * shape[side] - 0.5;
  const inside = new Uint8Array(n * n).map((_, cell) =>
    Number(alphaBetween(shape, inShape(cell % n, "width"), inShape(Math.floor(cell / n), "height")) >= leastAlpha),
  );
  const valid = shrinkCells(inside, n);
  return { n, valid, totalValid: valid.reduce((sum, cell) => sum + cell, 0) };
}

/** Keeps the cells that have `MARGIN` cells around them on every side. */
export function shrinkCells(cells: Uint8Array, n: number): Uint8Array {
  return erode(erode(cells, n, 1), n, n);
}

/** Call it with a stride of 1 for rows, and of `n` for columns. */
function erode(cells: Uint8Array, n: number, stride: number): Uint8Array {
  return cells.map((_, cell) => {
    const place = Math.floor(cell / stride) % n;
    if (place < MARGIN || place >= n - MARGIN) return 0;
    for (let step = -MARGIN; step <= MARGIN; step++) if (!cells[cell + step * stride]) return 0;
    return 1;
  });
}

/** Whether no cell or every cell is stone, which means that the shape wasn't read correctly. */
export function cellsLookSuspect({ n, totalValid }: Cells): boolean {
  return totalValid <= 0 || totalValid >= 0.95 * n * n;
}
