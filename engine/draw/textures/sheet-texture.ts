import { ImageSource, TextureSource } from "pixi.js";
import type { SheetEntry } from "../../assets";
import { clock } from "../../time";
import type { Reopened } from "./image-room";
import { sourceOptions, Texture } from "./texture";

const RETRY_MS = 5000;

/** An image file of a bundle. Its decoded image can be released and restored. */
export class SheetTexture extends Texture implements Reopened {
  #reopening: Promise<void> | null = null;

  /** If there is no image yet, the texture is transparent. */
  constructor(
    private readonly name: string,
    { width, height, ...options }: SheetEntry,
    private readonly decode: () => Promise<ImageBitmap>,
    image: ImageBitmap | null,
  ) {
    const source = image
      ? new ImageSource({ resource: image, ...sourceOptions(options) })
      : new TextureSource({ width, height, ...sourceOptions(options) });
    super(source, image, options.exact);
  }

  get isEmptied(): boolean {
    return this.picture === null;
  }

  get source(): TextureSource {
    return this.flat.source;
  }

  dropImage(): void {
    const { image } = this;
    this.picture = null;
    Object.assign(this.source, { resource: null, uploadMethodId: "unknown" });
    (image as ImageBitmap | null)?.close();
  }

  /** If this fails, it is repeated after some time. */
  reopen(): Promise<void> {
    this.#reopening ??= clock.waitFor(this.#fill()).then(
      () => {
        this.#reopening = null;
      },
      (error) => {
        console.error(`Can't load sheet "${this.name}": ${error?.message ?? error}`);
        clock.after(RETRY_MS, () => {
          this.#reopening = null;
          this.reopen();
        });
      },
    );
    return this.#reopening;
  }

  override destroy(): void {
    const { image } = this;
    super.destroy();
    (image as ImageBitmap | null)?.close();
  }

  async #fill(): Promise<void> {
    if (!this.isValid) return;
    const image = await this.decode();
    if (!this.isValid) return image.close();
    this.picture = image;
    Object.assign(this.source, { resource: image, uploadMethodId: "image" });
    this.update();
  }
}
