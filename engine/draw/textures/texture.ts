import { BufferImageSource, Texture as FlatTexture, ImageSource, type TextureSource } from "pixi.js";
import type { Size } from "../../math";
import { device } from "../device/device";
import { readDevice, readImage, reverseRows } from "./read-back";

export type TextureImage = HTMLCanvasElement | OffscreenCanvas | HTMLImageElement | ImageBitmap;

export interface TextureOptions {
  repeats?: boolean;
  mipmaps?: boolean;
  /** The bytes reach the graphics card as they are: data, or colours that have their alpha multiplied in already. */
  exact?: boolean;
  /** Without smoothing between pixels. */
  sharp?: boolean;
}

export interface Viewer {
  invalidate(): void;
}

let made = 0;
let destroyed = 0;

/** Pixels that can be drawn. Whoever makes one destroys it; a dead one can still be asked, and draws nothing. */
export class Texture implements Size {
  readonly id = `texture-${++made}`;
  /** For this room: the renderer's own texture. */
  readonly flat: FlatTexture;
  /** For this room: the looks that show it. */
  readonly viewers = new Set<Viewer>();

  #size: Size;
  #valid = true;

  protected constructor(
    source: TextureSource,
    protected picture: Uint8Array | TextureImage | null = null,
    readonly exact = false,
  ) {
    this.flat = new FlatTexture({ source });
    // The renderer uploads synchronously, and listens after us.
    source.on("update", device.reclaim, device).on("resize", device.reclaim, device);
    this.#size = { width: source.pixelWidth, height: source.pixelHeight };
  }

  /** Textures made and not yet destroyed. */
  static get count(): number {
    return made - destroyed;
  }

  /** RGBA, the top row first. The bytes are kept, not copied. */
  static fromBytes(
    bytes: Uint8Array | Uint8ClampedArray,
    width: number,
    height: number,
    options: TextureOptions = {},
  ): Texture {
    if (bytes.length !== width * height * 4)
      throw new Error(`${bytes.length} bytes aren't ${width} x ${height} pixels`);
    const resource = new Uint8Array(bytes.buffer, bytes.byteOffset, bytes.length);
    const source = new BufferImageSource({ resource, width, height, ...sourceOptions(options) });
    return new Texture(source, resource, options.exact);
  }

  /** From a canvas or a decoded image, which is kept. */
  static fromImage(image: TextureImage, options: TextureOptions = {}): Texture {
    return new Texture(new ImageSource({ resource: image, ...sourceOptions(options) }), image, options.exact);
  }

  get isValid(): boolean {
    return this.#valid;
  }

  get width(): number {
    return this.#size.width;
  }

  get height(): number {
    return this.#size.height;
  }

  /** The canvas or image that it was made from. */
  get image(): TextureImage | null {
    return this.picture instanceof Uint8Array ? null : this.picture;
  }

  /** The bytes that it was made from, the top row first. */
  get bytes(): Uint8Array | null {
    return this.picture instanceof Uint8Array ? this.picture : null;
  }

  /** For this room. */
  addViewer(viewer: Viewer): void {
    this.viewers.add(viewer);
  }

  /** After its bytes or its canvas were drawn on. */
  update(): void {
    if (!this.#valid) return;
    this.flat.source.update();
    this.sourceChanged();
  }

  /** RGBA, the BOTTOM row first: of the picture that it was made from, else of the graphics card. None if dead. */
  readPixels(): Uint8Array | null {
    if (!this.#valid) return null;
    const { bytes, image } = this;
    // A 2D canvas would round the colours of half clear pixels.
    const pixels = bytes?.slice() ?? (image && !this.exact ? readImage(image, this) : readDevice(this.flat.source));
    return pixels && reverseRows(pixels, this.width);
  }

  destroy(): void {
    if (!this.#valid) return;
    this.#valid = false;
    this.sourceChanged();
    this.viewers.clear();
    this.flat.destroy(true);
    this.picture = null;
    destroyed++;
  }

  protected sourceChanged(): void {
    const { pixelWidth, pixelHeight } = this.flat.source;
    this.#size = { width: pixelWidth, height: pixelHeight };
    for (const viewer of this.viewers) viewer.invalidate();
  }
}

export function sourceOptions({ repeats, mipmaps = false, exact, sharp }: TextureOptions) {
  return {
    format: "rgba8unorm",
    addressMode: repeats ? "repeat" : "clamp-to-edge",
    scaleMode: sharp ? "nearest" : "linear",
    alphaMode: exact ? "premultiplied-alpha" : "premultiply-alpha-on-upload",
    autoGenerateMipmaps: mipmaps,
    // What is pressed flat, as the skirt of somebody who sits, stays sharp along its other side.
    maxAnisotropy: mipmaps ? 4 : 1,
  } as const;
}
