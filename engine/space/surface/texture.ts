import {
  Box2,
  DataTexture,
  LinearFilter,
  LinearMipmapLinearFilter,
  RepeatWrapping,
  SRGBColorSpace,
  Vector2,
  type WebGLRenderer,
} from "three";
import { firstScreen } from "../../assets";
import type { Frame } from "../../draw";
import { loop } from "../../time";
import { Shared } from "../shared";

export interface TextureOptions {
  /** Whether the bytes are data, like heights, normals or masks, and not colours. */
  raw?: boolean;
  mipmaps?: boolean;
  /** Whether it is repeated outside the range from 0 to 1. A number also scales it, so that it fits this many times. */
  repeats?: boolean | number;
}

/** The colour of a texture until its picture has arrived, as a little-endian integer: grey, or a flat normal. */
const [GREY, FLAT] = [0xff969696, 0xffff8080];

const patched = new Set<Texture3D>();
/** Textures whose picture wasn't copied yet. After the first screen, one is copied in each frame. */
const uncopied = new Set<Texture3D>();

loop.on("begin", () => {
  if (!firstScreen.isAwaited) [...uncopied].some((texture) => texture.copyNow());
});

/** A texture with four bytes per pixel, which can be read and changed. The first row is at the top, at v = 0. */
export class Texture3D extends Shared {
  /** Only used inside `engine/space`. */
  readonly native: DataTexture;

  #isUploaded = false;
  #patches: Box2[] = [];
  #source: Frame | null = null;

  constructor(
    readonly width: number,
    readonly height: number,
    private readonly bytes: Uint8Array = new Uint8Array(width * height * 4),
    { raw = false, mipmaps = false, repeats = false }: TextureOptions = {},
  ) {
    super();
    const native = new DataTexture(bytes, width, height);
    Object.defineProperty(native.image, "data", { get: () => this.pixels });
    native.magFilter = native.minFilter = LinearFilter;
    if (mipmaps) Object.assign(native, { generateMipmaps: true, minFilter: LinearMipmapLinearFilter, anisotropy: 4 });
    if (!raw) native.colorSpace = SRGBColorSpace;
    if (repeats) native.wrapS = native.wrapT = RepeatWrapping;
    native.repeat.setScalar(Number(repeats) || 1);
    native.onUpdate = () => {
      this.#isUploaded = true;
    };
    native.needsUpdate = true;
    this.native = native;
  }

  /** `paint` gets u and v, and writes red, green, blue and optionally alpha to `out`, between 0 and 255. */
  static painted(size: number, paint: (u: number, v: number, out: number[]) => void, options?: TextureOptions) {
    const bytes = new Uint8ClampedArray(size * size * 4);
    const out = [0, 0, 0, 255];
    for (let pixel = 0; pixel < size * size; pixel++) {
      out[3] = 255;
      paint((pixel % size) / size, Math.floor(pixel / size) / size, out);
      bytes.set(out, pixel * 4);
    }
    return new Texture3D(size, size, new Uint8Array(bytes.buffer), options);
  }

  /** Draws the texture on a 2D canvas, which requires a page. */
  static drawn(width: number, height: number, draw: (pen: CanvasRenderingContext2D) => void, options?: TextureOptions) {
    const canvas = Object.assign(document.createElement("canvas"), { width, height });
    const pen = canvas.getContext("2d", { willReadFrequently: true })!;
    draw(pen);
    return new Texture3D(width, height, new Uint8Array(pen.getImageData(0, 0, width, height).data.buffer), options);
  }

  /** Copies the pixels of a loaded picture. */
  static fromPicture(picture: Frame, options?: TextureOptions): Texture3D {
    const copy = new Texture3D(picture.rect.width, picture.rect.height, undefined, options);
    new Uint32Array(copy.bytes.buffer).fill(options?.raw ? FLAT : GREY);
    copy.#source = picture;
    uncopied.add(copy);
    // Exact pictures are read from the GPU, which isn't possible later, while a frame is being drawn.
    if (!firstScreen.isAwaited || picture.texture.exact) copy.copyNow();
    return copy;
  }

  /** Uploads the rectangles that have changed since the last frame. Only used inside `engine/space`. */
  static upload(renderer: WebGLRenderer): void {
    if (patched.size === 0) return;
    for (const texture of patched) {
      // The renderer reads this source from memory, because it was never uploaded.
      const source = new DataTexture(texture.pixels, texture.width, texture.height);
      for (const box of texture.#patches.splice(0)) renderer.copyTextureToTexture(source, texture.native, box, box.min);
    }
    patched.clear();
  }

  get pixels(): Uint8Array {
    this.copyNow();
    return this.bytes;
  }

  /**
   * Copies the picture if this hasn't happened yet, and returns whether it has. A picture that was lost on the way is
   * copied when it has arrived. Only used inside `engine/space`.
   */
  copyNow(): boolean {
    if (!this.#source) return false;
    const { texture, rect } = this.#source;
    const bottomUp = texture.readPixels();
    if (!bottomUp && texture.isValid) return false;
    this.#source = null;
    uncopied.delete(this);
    for (let row = 0; bottomUp && row < rect.height; row++) {
      const start = ((texture.height - 1 - rect.y - row) * texture.width + rect.x) * 4;
      this.bytes.set(bottomUp.subarray(start, start + rect.width * 4), row * rect.width * 4);
    }
    this.changed();
    return true;
  }

  /** Replaces a rectangle of pixels. `bytes` starts with its top row. */
  write(x: number, y: number, width: number, height: number, bytes: Uint8Array): void {
    for (let row = 0; row < height; row++)
      this.pixels.set(bytes.subarray(row * width * 4, (row + 1) * width * 4), ((y + row) * this.width + x) * 4);
    this.changed(x, y, width, height);
  }

  /** Must be called after writing to `pixels`. Only this rectangle is uploaded. */
  changed(x = 0, y = 0, width = this.width, height = this.height): void {
    if (!this.#isUploaded || width <= 0 || height <= 0) return;
    const box = new Box2(new Vector2(x, y), new Vector2(x + width, y + height));
    this.#patches = [...this.#patches.filter((patch) => !box.containsBox(patch)), box];
    patched.add(this);
  }

  protected onUnused(): void {
    this.native.dispose();
    this.#isUploaded = false;
    this.#patches = [];
    patched.delete(this);
  }
}
