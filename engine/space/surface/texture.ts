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
  /** The bytes are numbers (heights, normals, masks), not colours. */
  raw?: boolean;
  mipmaps?: boolean;
  /** Goes on beyond 0 to 1; a number also lays it that many times across. */
  repeats?: boolean | number;
}

const patched = new Set<Texture3D>();
/** Copies of pictures that the first screen doesn't wait for. After it, one is made in each frame. */
const uncopied = new Set<Texture3D>();

loop.on("begin", () => {
  const [next] = firstScreen.isAwaited ? [] : uncopied;
  next?.copyNow();
});

/** Four bytes a pixel, which stay readable. Row 0 is the top row, and v = 0 addresses it. */
export class Texture3D extends Shared {
  /** For the engine only. */
  readonly native: DataTexture;

  #isOnCard = false;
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
      this.#isOnCard = true;
    };
    native.needsUpdate = true;
    this.native = native;
  }

  /** `paint` gets u and v and writes red, green, blue and, if it likes, alpha: 0 to 255. */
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

  /** Drawn on a 2D canvas, so only in a page. */
  static drawn(width: number, height: number, draw: (pen: CanvasRenderingContext2D) => void, options?: TextureOptions) {
    const canvas = Object.assign(document.createElement("canvas"), { width, height });
    const pen = canvas.getContext("2d", { willReadFrequently: true })!;
    draw(pen);
    return new Texture3D(width, height, new Uint8Array(pen.getImageData(0, 0, width, height).data.buffer), options);
  }

  /** A copy of a loaded picture's pixels. */
  static fromPicture(picture: Frame, options?: TextureOptions): Texture3D {
    const copy = new Texture3D(picture.rect.width, picture.rect.height, undefined, options);
    copy.#source = picture;
    uncopied.add(copy);
    // What must be read back from the graphics card can't wait until that is being drawn on.
    if (!firstScreen.isAwaited || picture.texture.exact) copy.copyNow();
    return copy;
  }

  /** Sends up the rectangles written since the last draw. For the engine only. */
  static upload(renderer: WebGLRenderer): void {
    if (patched.size === 0) return;
    for (const texture of patched) {
      // A source that the renderer has never seen is read from memory.
      const source = new DataTexture(texture.pixels, texture.width, texture.height);
      for (const box of texture.#patches.splice(0)) renderer.copyTextureToTexture(source, texture.native, box, box.min);
    }
    patched.clear();
  }

  get pixels(): Uint8Array {
    this.copyNow();
    return this.bytes;
  }

  /** Where it is still to become a picture's copy. For the engine only. */
  copyNow(): void {
    if (!this.#source) return;
    const { texture, rect } = this.#source;
    this.#source = null;
    uncopied.delete(this);
    const bottomUp = texture.readPixels();
    for (let row = 0; bottomUp && row < rect.height; row++) {
      const start = ((texture.height - 1 - rect.y - row) * texture.width + rect.x) * 4;
      this.write(0, row, rect.width, 1, bottomUp.subarray(start));
    }
  }

  /** Puts a rectangle of pixels in, row by row from its top. */
  write(x: number, y: number, width: number, height: number, bytes: Uint8Array): void {
    for (let row = 0; row < height; row++)
      this.pixels.set(bytes.subarray(row * width * 4, (row + 1) * width * 4), ((y + row) * this.width + x) * 4);
    this.changed(x, y, width, height);
  }

  /** After writing into `pixels`: only this rectangle goes to the graphics card. */
  changed(x = 0, y = 0, width = this.width, height = this.height): void {
    if (!this.#isOnCard || width <= 0 || height <= 0) return;
    const box = new Box2(new Vector2(x, y), new Vector2(x + width, y + height));
    this.#patches = [...this.#patches.filter((patch) => !box.containsBox(patch)), box];
    patched.add(this);
  }

  protected onUnused(): void {
    this.native.dispose();
    this.#isOnCard = false;
    this.#patches = [];
    patched.delete(this);
  }
}
