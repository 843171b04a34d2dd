import type { Point, Size } from "#engine/math";
import { type Cells, middleOfCell } from "./cells";
import type { Pixels } from "./pixels";

/**
 * Which valid cells contain paint. Paint is only ever added, so it checks only unpainted cells that a stamp has
 * touched. It reads the pixels passed to the constructor, which the owner keeps up to date.
 */
export class PaintedCells {
  /** 1 where a cell contains any paint; used for the price. */
  readonly anywhere: Uint8Array;
  /** How many cells have paint at their centre; used for the fill rate. */
  middles = 0;

  readonly #onMiddle: Uint8Array;
  /** The range of cells to check; `right` and `bottom` are exclusive. */
  #touched: { left: number; top: number; right: number; bottom: number };

  constructor(
    readonly cells: Cells,
    private readonly pixels: Pixels,
  ) {
    this.anywhere = new Uint8Array(cells.valid.length);
    this.#onMiddle = new Uint8Array(cells.valid.length);
    this.#touched = { left: 0, top: 0, right: cells.n, bottom: cells.n };
  }

  /** In pixels from the top left. */
  touch(middle: Point, { width, height }: Size): void {
    const { n } = this.cells;
    const touched = this.#touched;
    // The soft edge of a stamp may reach the next pixel, and one pixel may belong to two cells.
    const column = (side: number) => ((middle.x + side * (width / 2 + 2)) / this.pixels.width) * n;
    const row = (side: number) => ((middle.y + side * (height / 2 + 2)) / this.pixels.height) * n;
    touched.left = Math.min(touched.left, Math.max(0, Math.floor(column(-1))));
    touched.right = Math.max(touched.right, Math.min(n, Math.ceil(column(1))));
    touched.top = Math.min(touched.top, Math.max(0, Math.floor(row(-1))));
    touched.bottom = Math.max(touched.bottom, Math.min(n, Math.ceil(row(1))));
  }

  wipe(): void {
    this.anywhere.fill(0);
    this.#onMiddle.fill(0);
    this.middles = 0;
  }

  catchUp(): this {
    const { n } = this.cells;
    const { left, top, right, bottom } = this.#touched;
    for (let row = top; row < bottom; row++)
      for (let column = left; column < right; column++) this.#updateCell(column, row);
    this.#touched = { left: n, top: n, right: 0, bottom: 0 };
    return this;
  }

  #updateCell(column: number, row: number): void {
    const { n, valid } = this.cells;
    const cell = row * n + column;
    if (!valid[cell] || this.#onMiddle[cell]) return;
    this.anywhere[cell] ||= Number(this.#showsPaint(column, row));
    const { width, height } = this.pixels;
    if (!this.anywhere[cell] || !this.#hasPaint(middleOfCell(column, n, width), middleOfCell(row, n, height))) return;
    this.#onMiddle[cell] = 1;
    this.middles++;
  }

  #showsPaint(column: number, row: number): boolean {
    const { n } = this.cells;
    const { width, height } = this.pixels;
    for (let y = Math.floor((row / n) * height); y < ((row + 1) / n) * height; y++)
      for (let x = Math.floor((column / n) * width); x < ((column + 1) / n) * width; x++)
        if (this.#hasPaint(x, y)) return true;
    return false;
  }

  #hasPaint(x: number, y: number): boolean {
    return this.pixels.data[(y * this.pixels.width + x) * 4 + 3] > 0;
  }
}
