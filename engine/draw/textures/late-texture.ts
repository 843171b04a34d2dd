import { firstScreen, type SheetEntry } from "../../assets";
import { SheetTexture } from "./sheet-texture";
import type { Viewer } from "./texture";

/** A sheet that is loaded after the first screen, or when a sprite uses it. Until then it is transparent. */
export class LateTexture extends SheetTexture {
  #isAsked = false;

  constructor(name: string, entry: SheetEntry, decode: () => Promise<ImageBitmap>) {
    super(name, entry, decode, null);
    firstScreen.after(() => this.#ask());
  }

  override addViewer(viewer: Viewer): void {
    super.addViewer(viewer);
    this.#ask();
  }

  async #ask(): Promise<void> {
    if (this.#isAsked) return;
    this.#isAsked = true;
    await this.reopen();
  }
}
