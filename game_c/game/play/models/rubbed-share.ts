import { clamp } from "#engine/math";

const SIZE = 256;
const BRUSH = 30;
const PIXELS = SIZE * SIZE;

const pixelAt = (share: number) => Math.round((share - Math.floor(share)) * SIZE);

/** Measures how much of a carving has been polished, by the pixels of its texture that strokes have touched. */
export class RubbedShare {
  readonly #touched = new Uint8Array(PIXELS);
  #count = 0;

  /** `rate` is the fraction of the pixels that must be touched for full progress. */
  constructor(private readonly rate: number) {}

  get progress(): number {
    return Math.min(1, this.#count / PIXELS / this.rate);
  }

  has(u: number, v: number): boolean {
    const [column, row] = [u, v].map((share) => Math.min(pixelAt(share), SIZE - 1));
    return this.#touched[row * SIZE + column] === 1;
  }

  /** Counts the whole square around a point. */
  add(u: number, v: number): void {
    const [x, y] = [pixelAt(u), pixelAt(v)];
    const [left, right, top, bottom] = [x - BRUSH, x + BRUSH, y - BRUSH, y + BRUSH].map((edge) => clamp(edge, 0, SIZE));
    for (let row = top; row < bottom; row++)
      for (let pixel = row * SIZE + left; pixel < row * SIZE + right; pixel++) {
        this.#count += 1 - this.#touched[pixel];
        this.#touched[pixel] = 1;
      }
  }
}
