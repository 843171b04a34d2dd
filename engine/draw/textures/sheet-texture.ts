import { TextureSource } from "pixi.js";
import type { SheetEntry } from "../../assets";
import { clock, type PageTimer } from "../../time";
import type { Reopened } from "./image-room";
import { sourceOptions, Texture } from "./texture";

const RETRY_MS = 3000;

/**
 * An image file of a bundle. The texture is transparent until the image has arrived. If that fails, it is requested
 * again every few seconds, and whatever shows the texture then appears. Its decoded image can be released and restored.
 */
export class SheetTexture extends Texture implements Reopened {
  #opening: Promise<void> | null = null;
  #retry: PageTimer | null = null;
  #hasArrived = false;

  constructor(
    private readonly name: string,
    { width, height, ...options }: SheetEntry,
    private readonly decode: () => Promise<ImageBitmap>,
  ) {
    super(new TextureSource({ width, height, ...sourceOptions(options) }), null, options.exact);
  }

  get isEmptied(): boolean {
    return this.picture === null;
  }

  get isLost(): boolean {
    return this.#retry !== null;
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

  reopen(): Promise<void> {
    this.#opening ??= clock.waitFor(this.#fill()).then(
      () => this.#ended(),
      (error) => {
        if (!this.isValid) return;
        if (!this.isLost) console.error(`Can't load sheet "${this.name}": ${error?.message ?? error}`);
        this.#ended(clock.after(RETRY_MS, () => this.reopen()));
      },
    );
    return this.#opening;
  }

  /** Null also if there is no image now. It is then requested. */
  override readPixels(): Uint8Array | null {
    if (this.image) return super.readPixels();
    if (this.isValid && !this.isLost) this.reopen();
    return null;
  }

  override destroy(): void {
    const { image } = this;
    super.destroy();
    this.#ended();
    (image as ImageBitmap | null)?.close();
  }

  #ended(retry: PageTimer | null = null): void {
    clock.cancel(this.#retry);
    this.#retry = retry;
    this.#opening = null;
  }

  async #fill(): Promise<void> {
    if (!this.isValid) return;
    const image = await this.decode();
    if (!this.isValid) return image.close();
    this.picture = image;
    Object.assign(this.source, { resource: image, uploadMethodId: "image" });
    this.update();
    if (!this.#hasArrived) for (const viewer of this.viewers) viewer.fadeIn?.();
    this.#hasArrived = true;
  }
}
