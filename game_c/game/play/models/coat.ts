import { clamp } from "#engine/math";
import { Texture3D } from "#engine/space";

export const COAT_SIZE = 256;
const BRUSH = 30;
const PIXELS = COAT_SIZE * COAT_SIZE;

const textureOf = (bytes: Uint8Array) => new Texture3D(COAT_SIZE, COAT_SIZE, bytes, { repeats: true });

const pixelAt = (share: number) => Math.round((share - Math.floor(share)) * COAT_SIZE);

/** The layer of chalk on a carving, as a texture on which polishing reveals the jade. */
export class Coat {
  readonly finished: Texture3D;
  readonly working: Texture3D;
  readonly #touched = new Uint8Array(PIXELS);
  #touchedCount = 0;

  /** Both pictures are RGBA. `rate` is the fraction of the pixels that must be polished for full progress. */
  constructor(
    jade: Uint8Array,
    chalk: Uint8Array,
    private readonly rate: number,
  ) {
    this.finished = textureOf(jade);
    this.working = textureOf(jade.map((byte, at) => (at % 4 === 3 ? 255 : Math.min(255, byte + chalk[at] / 2))));
  }

  get progress(): number {
    return Math.min(1, this.#touchedCount / PIXELS / this.rate);
  }

  isChalky(u: number, v: number): boolean {
    const [column, row] = [u, v].map((share) => Math.min(pixelAt(share), COAT_SIZE - 1));
    const byte = (row * COAT_SIZE + column) * 4;
    return this.working.pixels[byte] !== this.finished.pixels[byte];
  }

  /** Reveals a round spot. For the progress, the whole square around it counts. */
  rub(u: number, v: number): void {
    const [x, y] = [pixelAt(u), pixelAt(v)];
    const [left, right, top, bottom] = [x - BRUSH, x + BRUSH, y - BRUSH, y + BRUSH].map((edge) =>
      clamp(edge, 0, COAT_SIZE),
    );
    const [from, to] = [this.finished.pixels, this.working.pixels];
    for (let row = top; row < bottom; row++)
      for (let column = left; column < right; column++) {
        const pixel = row * COAT_SIZE + column;
        this.#touchedCount += 1 - this.#touched[pixel];
        this.#touched[pixel] = 1;
        if ((column - x) ** 2 + (row - y) ** 2 > BRUSH ** 2) continue;
        for (let byte = pixel * 4; byte < pixel * 4 + 3; byte++) to[byte] = from[byte];
      }
    this.working.changed(left, top, right - left, bottom - top);
  }
}
