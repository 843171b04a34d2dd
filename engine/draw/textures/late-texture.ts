import { firstScreen, type SheetEntry } from "../../assets";
import { clock } from "../../time";
import { SheetTexture } from "./sheet-texture";
import type { Viewer } from "./texture";

const RETRY_MS = 5000;

/** A sheet that is clear until its image comes: after the first screen, or as soon as a sprite shows it. */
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

  #ask(): void {
    if (this.#isAsked) return;
    this.#isAsked = true;
    this.reopen();
  }

  /** Nobody will ask for it a second time, so it goes on trying by itself. */
  protected override async fill(): Promise<void> {
    if (!this.isValid) return;
    await clock.waitFor(super.fill()).catch((error) => {
      clock.after(RETRY_MS, () => this.reopen());
      throw error;
    });
  }
}
