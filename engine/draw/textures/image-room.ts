import type { TextureSource } from "pixi.js";

/** A sheet whose image can be decoded again. */
export interface Reopened {
  readonly source: TextureSource;
  readonly image: { width: number; height: number } | null;
  /** Whether its decoded image was released to save memory. */
  readonly isEmptied: boolean;
  /** Whether its file couldn't be loaded. It then tries again by itself. */
  readonly isLost: boolean;
  /** The looks that use it, even if they are covered by a page. */
  readonly viewers: ReadonlySet<unknown>;
  dropImage(): void;
  /** Resolves when the image was decoded, or when this has failed. */
  reopen(): Promise<void>;
}

/** The value of `_gcLastUsed` if a texture isn't on the GPU. */
const ABSENT = -1;

/**
 * Limits the memory for decoded images of sheets. It releases those that were needed least recently, except images on
 * the GPU and images that sprites use, since a covered page must be complete when it becomes visible again. Released
 * images are decoded again when they are loaded or drawn.
 */
class ImageRoom {
  megabytes = 120;

  /** In the order in which they were last needed. */
  readonly #sheets = new Set<Reopened>();
  #lastFrame = 0;

  get used(): number {
    return [...this.#sheets].reduce((sum, { image }) => sum + megabytesOf(image), 0);
  }

  add(sheet: Reopened): void {
    this.#sheets.add(sheet);
    sheet.source.once("destroy", () => this.#sheets.delete(sheet));
    this.makeRoom();
  }

  /** Must be called before the sheet is shown. Returns null if it needn't be decoded. */
  want(sheet: Reopened): Promise<void> | null {
    if (this.#sheets.delete(sheet)) this.#sheets.add(sheet);
    return sheet.isEmptied ? sheet.reopen().then(() => this.makeRoom()) : null;
  }

  /** Called after each frame with the renderer's time. */
  tidy(now: number): void {
    for (const sheet of [...this.#sheets].filter(({ isEmptied, isLost }) => isEmptied && !isLost))
      if (sheet.source._gcLastUsed >= this.#lastFrame) this.want(sheet);
    this.#lastFrame = now;
  }

  /** Releases images until the limit is kept. */
  makeRoom(): void {
    let excess = this.used - this.megabytes;
    for (const sheet of this.#sheets) {
      if (excess <= 0) return;
      if (!sheet.image || sheet.viewers.size > 0 || sheet.source._gcLastUsed !== ABSENT) continue;
      excess -= megabytesOf(sheet.image);
      sheet.dropImage();
    }
  }
}

const megabytesOf = (image: Reopened["image"]) => (image ? (image.width * image.height * 4) / 2 ** 20 : 0);

export const imageRoom = new ImageRoom();
