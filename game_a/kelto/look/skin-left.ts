import { type Point, Vec2 } from "#engine/math";
import type { ValuationGrid } from "../mask";

/** Tracks where skin is left between two readbacks of the mask, by marking the cells that the tool passes. */
export class SkinLeft {
  constructor(private readonly grid: ValuationGrid) {}

  /** Removes the skin along a line, and returns the removed area. Points are in mask space. */
  bite(from: Point, to: Point, radius: number): number {
    const start = Vec2.from(from);
    const steps = Math.max(1, Math.ceil(start.distanceTo(to) / radius));
    let cells = 0;
    for (let step = 1; step <= steps; step++) cells += this.#markRemoved(start.lerp(to, step / steps), radius);
    return (cells * this.grid.maskW * this.grid.maskH) / this.grid.n ** 2;
  }

  touchesStone(place: Point): boolean {
    return this.grid.valid[this.#cellAt(place)] === 1;
  }

  /** The centres of the cells that still have skin. */
  places(): Vec2[] {
    const { n, valid, painted, maskW, maskH } = this.grid;
    return [...valid.keys()]
      .filter((cell) => valid[cell] && !painted[cell])
      .map(
        (cell) => new Vec2((((cell % n) + 0.5) / n - 0.5) * maskW, (0.5 - (Math.floor(cell / n) + 0.5) / n) * maskH),
      );
  }

  #markRemoved(middle: Vec2, radius: number): number {
    const { n, valid, painted, maskW } = this.grid;
    let count = 0;
    for (let y = -radius; y <= radius; y += maskW / n) {
      for (let x = -radius; x <= radius; x += maskW / n) {
        const cell = this.#cellAt(middle.plus({ x, y }));
        if (x * x + y * y > radius * radius || !valid[cell] || painted[cell]) continue;
        painted[cell] = 1;
        count++;
      }
    }
    return count;
  }

  /** Returns -1 outside the grid. */
  #cellAt({ x, y }: Point): number {
    const { n, maskW, maskH } = this.grid;
    const [column, row] = [Math.floor((0.5 + x / maskW) * n), Math.floor((0.5 - y / maskH) * n)];
    return column >= 0 && column < n ? row * n + column : -1;
  }
}
