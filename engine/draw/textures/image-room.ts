import type { TextureSource } from "pixi.js";
import { clock } from "../../time";

/** A sheet whose image can be decoded again. */
export interface Reopened {
  readonly source: TextureSource;
  readonly image: { width: number; height: number } | null;
  /** Its decoded image was dropped to save memory. */
  readonly isEmptied: boolean;
  /** Those that show it, also below a page that covers them. */
  readonly viewers: ReadonlySet<unknown>;
  dropImage(): void;
  /** Resolves when the image is there, or has failed to come. */
  reopen(): Promise<void>;
}

/** PixiJS marks a texture source with this time when it isn't on the graphics card. */
const ABSENT = -1;

/**
 * Keeps the decoded images of the loaded sheets within a share of memory: of those that aren't on the graphics card, the
 * ones wanted longest ago leave first, but none that a sprite shows: a covered page must be whole when it is seen again.
 * They come back when they are loaded or drawn again.
 */
class ImageRoom {
  megabytes = 120;

  /** In the order in which they were last wanted. */
  readonly #sheets = new Set<Reopened>();
  #lastFrame = 0;

  get used(): number {
    return [...this.#sheets].reduce((sum, { image }) => sum + megabytesOf(image), 0);
  }

  add(sheet: Reopened): void {
    this.#sheets.add(sheet);
    sheet.source.once("destroy", () => this.#sheets.delete(sheet));
    this.#makeRoom();
  }

  /** Before it is shown. Null where nothing has to be waited for. */
  want(sheet: Reopened): Promise<void> | null {
    if (!this.#sheets.delete(sheet)) return null;
    this.#sheets.add(sheet);
    return sheet.isEmptied ? clock.waitFor(sheet.reopen()).then(() => this.#makeRoom()) : null;
  }

  /** After each frame, with the renderer's time. */
  tidy(now: number): void {
    for (const sheet of [...this.#sheets].filter(({ isEmptied }) => isEmptied))
      if (sheet.source._gcLastUsed >= this.#lastFrame) this.want(sheet);
    this.#lastFrame = now;
  }

  #makeRoom(): void {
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
