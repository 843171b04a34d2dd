import { BufferImageSource, Texture as FlatTexture, ImageSource, type TextureSource } from "pixi.js";
import type { Size } from "../../math";
import { device } from "../device/device";
import { readDevice, readImage, reverseRows } from "./read-back";

export type TextureImage = HTMLCanvasElement | OffscreenCanvas | HTMLImageElement | ImageBitmap;

export interface TextureOptions {
  repeats?: boolean;
  mipmaps?: boolean;
  /** Whether the bytes are uploaded unchanged, because they contain data or colours with premultiplied alpha. */
  exact?: boolean;
  /** Turns off interpolation between pixels. */
  sharp?: boolean;
}

export interface Viewer {
  invalidate(): void;
  /** Called if the image has arrived after the viewer. */
  fadeIn?(): void;
}

let made = 0;
let destroyed = 0;

/**
 * An image that can be drawn. Its creator must destroy it. A destroyed texture draws nothing, but its properties can
 * still be read.
 */
export class Texture implements Size {
  readonly id = `texture-${++made}`;
  /** Only used inside `engine/draw`: the texture of PixiJS. */
  readonly flat: FlatTexture;
  /** Only used inside `engine/draw`: the looks that use the texture. */
  readonly viewers = new Set<Viewer>();

  #size: Size;
  #valid = true;

  protected constructor(
    source: TextureSource,
    protected picture: Uint8Array | TextureImage | null = null,
    readonly exact = false,
  ) {
    this.flat = new FlatTexture({ source });
    // PixiJS uploads in its own listeners, which are called after these.
    source.on("update", device.reclaim, device).on("resize", device.reclaim, device);
    this.#size = { width: source.pixelWidth, height: source.pixelHeight };
  }

  /** The number of existing textures. */
  static get count(): number {
    return made - destroyed;
  }

  /** The bytes are RGBA, starting with the top row. They are not copied. */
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

  /** The canvas or image is not copied. */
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

  /** The canvas or image from which it was created. */
  get image(): TextureImage | null {
    return this.picture instanceof Uint8Array ? null : this.picture;
  }

  /** The bytes from which it was created, starting with the top row. */
  get bytes(): Uint8Array | null {
    return this.picture instanceof Uint8Array ? this.picture : null;
  }

  /** Only used inside `engine/draw`. */
  addViewer(viewer: Viewer): void {
    this.viewers.add(viewer);
  }

  /** Must be called when its bytes or its canvas have changed. */
  update(): void {
    if (!this.#valid) return;
    this.flat.source.update();
    this.sourceChanged();
  }

  /** Returns RGBA pixels, starting with the BOTTOM row, or null if the texture was destroyed. */
  readPixels(): Uint8Array | null {
    if (!this.#valid) return null;
    const { bytes, image } = this;
    // A 2D canvas would round the colours of semi-transparent pixels.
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
    // Keeps textures sharp that are scaled down in only one direction, like the skirt of a sitting person.
    maxAnisotropy: mipmaps ? 4 : 1,
  } as const;
}
