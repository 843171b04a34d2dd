import { BufferImageSource, Rectangle, Texture } from "pixi.js";

const SHEET_SIDE = 1024;
/** Heights of shelves are multiples of this, so that glyphs of similar heights share a shelf. */
const SHELF_STEP = 8;

interface Shelf {
  y: number;
  height: number;
  used: number;
}

/**
 * A texture that is filled with rows of glyphs, called shelves. Its bytes are kept in memory, so it can be uploaded
 * again after a lost context.
 */
export class GlyphSheet {
  readonly #bytes = new Uint8Array(SHEET_SIDE * SHEET_SIDE * 4);
  readonly #source = new BufferImageSource({
    resource: this.#bytes,
    width: SHEET_SIDE,
    height: SHEET_SIDE,
    format: "rgba8unorm",
    alphaMode: "premultiplied-alpha",
  });
  readonly #shelves: Shelf[] = [];
  readonly #changed = new Set<Shelf>();

  /** Returns null if there is no space. */
  add(image: ImageData): Texture | null {
    const shelf = this.#shelfFor(image);
    if (!shelf) return null;
    const frame = new Rectangle(shelf.used, shelf.y, image.width, image.height);
    shelf.used += image.width;
    this.#copy(image, frame);
    this.#changed.add(shelf);
    return new Texture({ source: this.#source, frame });
  }

  /** Uploads only shelves with new glyphs. */
  upload(): void {
    for (const { y, height } of this.#changed) this.#source.update(y * SHEET_SIDE, (y + height) * SHEET_SIDE);
    this.#changed.clear();
  }

  destroy(): void {
    this.#source.destroy();
  }

  #shelfFor(image: ImageData): Shelf | null {
    const height = Math.ceil(image.height / SHELF_STEP) * SHELF_STEP;
    const open = this.#shelves.find((shelf) => shelf.height === height && shelf.used + image.width <= SHEET_SIDE);
    if (open) return open;
    const y = this.#shelves.reduce((sum, shelf) => sum + shelf.height, 0);
    if (y + height > SHEET_SIDE) return null;
    const shelf = { y, height, used: 0 };
    this.#shelves.push(shelf);
    return shelf;
  }

  #copy({ data, width, height }: ImageData, { x, y }: Rectangle): void {
    const bytes = this.#bytes;
    for (let row = 0, from = 0; row < height; row++)
      for (let column = 0, to = ((y + row) * SHEET_SIDE + x) * 4; column < width; column++, from += 4, to += 4) {
        if (data[from + 3] === 0) continue;
        const cover = data[from + 3] / 255;
        bytes[to] = data[from] * cover + 0.5;
        bytes[to + 1] = data[from + 1] * cover + 0.5;
        bytes[to + 2] = data[from + 2] * cover + 0.5;
        bytes[to + 3] = data[from + 3];
      }
  }
}
