import { type Point, Vec2 } from "#engine/math";
import type { ValuationGrid } from "../mask";

/** Tells between two read-backs where the tool meets skin, by crossing off the cells that it passes. */
export class SkinLeft {
  constructor(private readonly grid: ValuationGrid) {}

  /** Takes the skin off along a way, and returns its area. Places are mask-local. */
  bite(from: Point, to: Point, radius: number): number {
    const start = Vec2.from(from);
    const steps = Math.max(1, Math.ceil(start.distanceTo(to) / radius));
    let cells = 0;
    for (let step = 1; step <= steps; step++) cells += this.#crossOff(start.lerp(to, step / steps), radius);
    return (cells * this.grid.maskW * this.grid.maskH) / this.grid.n ** 2;
  }

  touchesStone(place: Point): boolean {
    return this.grid.valid[this.#cellAt(place)] === 1;
  }

  /** The middles of the cells that still have their skin. */
  places(): Vec2[] {
    const { n, valid, painted, maskW, maskH } = this.grid;
    return [...valid.keys()]
      .filter((cell) => valid[cell] && !painted[cell])
      .map(
        (cell) => new Vec2((((cell % n) + 0.5) / n - 0.5) * maskW, (0.5 - (Math.floor(cell / n) + 0.5) / n) * maskH),
      );
  }

  #crossOff(middle: Vec2, radius: number): number {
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

  /** -1 beside the grid. */
  #cellAt({ x, y }: Point): number {
    const { n, maskW, maskH } = this.grid;
    const [column, row] = [Math.floor((0.5 + x / maskW) * n), Math.floor((0.5 - y / maskH) * n)];
    return column >= 0 && column < n ? row * n + column : -1;
  }
}
