import type { TextureSource } from "pixi.js";

/** The value of `_gcLastUsed` if a texture isn't on the GPU. Otherwise it is the time at which it was last drawn. */
const ABSENT = -1;

/**
 * Limits the GPU memory for sheets, by removing those that were drawn least recently. PixiJS uploads them again when
 * they are drawn.
 */
class SheetRoom {
  /** More is allowed if all textures are visible. */
  megabytes = 64;

  readonly #sheets = new Set<TextureSource>();
  #lastFrame = 0;

  add(sheet: TextureSource): void {
    this.#sheets.add(sheet);
    sheet.once("destroy", () => this.#sheets.delete(sheet));
  }

  /** Called after each frame with the renderer's time. */
  tidy(now: number): void {
    let excess = -this.megabytes;
    for (const sheet of this.#sheets) if (sheet._gcLastUsed !== ABSENT) excess += megabytesOf(sheet);
    if (excess > 0) this.#free(excess);
    this.#lastFrame = now;
  }

  #free(megabytes: number): void {
    const idle = [...this.#sheets].filter(({ _gcLastUsed: drawn }) => drawn !== ABSENT && drawn < this.#lastFrame);
    let freed = 0;
    for (const sheet of idle.sort((one, other) => one._gcLastUsed - other._gcLastUsed)) {
      if (freed >= megabytes) return;
      sheet.unload();
      sheet._gcLastUsed = ABSENT;
      freed += megabytesOf(sheet);
    }
  }
}

function megabytesOf({ pixelWidth, pixelHeight, autoGenerateMipmaps }: TextureSource): number {
  return (pixelWidth * pixelHeight * 4 * (autoGenerateMipmaps ? 4 / 3 : 1)) / 2 ** 20;
}

export const sheetRoom = new SheetRoom();
