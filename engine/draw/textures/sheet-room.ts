import type { TextureSource } from "pixi.js";

/** The renderer stamps a source with its own time whenever it is drawn. This stamp says: not on the graphics card. */
const ABSENT = -1;

/**
 * Keeps the loaded sheets on the graphics card within a share of its memory: those drawn longest ago leave it first.
 * They keep their image, so the renderer uploads it again by itself when they are next drawn.
 */
class SheetRoom {
  /** Textures that are being drawn stay, even if they need more. */
  megabytes = 64;

  readonly #sheets = new Set<TextureSource>();
  #lastFrame = 0;

  add(sheet: TextureSource): void {
    this.#sheets.add(sheet);
    sheet.once("destroy", () => this.#sheets.delete(sheet));
  }

  /** After each frame, with the renderer's time. */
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
