import { TextureSource } from "pixi.js";
import { firstScreen, type SheetEntry } from "../../assets";
import { clock } from "../../time";
import { sourceOptions, Texture, type Viewer } from "./texture";

const RETRY_MS = 5000;

/** A sheet that is clear until its image comes: after the first screen, or as soon as a sprite shows it. */
export class LateTexture extends Texture {
  #isAsked = false;

  constructor(
    private readonly name: string,
    { width, height, ...options }: SheetEntry,
    private readonly fetchImage: () => Promise<ImageBitmap>,
  ) {
    super(new TextureSource({ width, height, ...sourceOptions(options) }), null, options.exact);
    firstScreen.after(() => this.#ask());
  }

  override addViewer(viewer: Viewer): void {
    super.addViewer(viewer);
    this.#ask();
  }

  #ask(): void {
    if (this.#isAsked) return;
    this.#isAsked = true;
    this.#fill().catch((error) => console.error(`Can't load sheet "${this.name}": ${error?.message ?? error}`));
  }

  /** Nobody will ask for it a second time, so it goes on trying by itself. */
  async #fill(): Promise<void> {
    if (!this.isValid) return;
    const image = await clock.waitFor(this.fetchImage()).catch((error) => {
      clock.after(RETRY_MS, () => this.#fill().catch(() => {}));
      throw error;
    });
    if (!this.isValid) return image.close();
    this.picture = image;
    Object.assign(this.flat.source, { resource: image, uploadMethodId: "image" });
    this.update();
  }
}
