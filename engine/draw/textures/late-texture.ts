import { firstScreen, type SheetEntry } from "../../assets";
import { SheetTexture } from "./sheet-texture";
import type { Viewer } from "./texture";

/** A sheet that is loaded after the first screen, or when a sprite uses it. */
export class LateTexture extends SheetTexture {
  #isAsked = false;

  constructor(name: string, entry: SheetEntry, decode: () => Promise<ImageBitmap>) {
    super(name, entry, decode);
    firstScreen.after(() => this.#ask());
  }

  /** After the first screen, those who load one of its pictures wait for the image. */
  override get isEmptied(): boolean {
    return super.isEmptied && !firstScreen.isAwaited;
  }

  override addViewer(viewer: Viewer): void {
    super.addViewer(viewer);
    this.#ask();
  }

  async #ask(): Promise<void> {
    if (this.#isAsked) return;
    this.#isAsked = true;
    if (!this.image) await this.reopen();
  }
}
