import { Rect, type Size } from "../../math";
import type { Texture } from "./texture";

export interface FrameOptions {
  name?: string;
  /**
   * The area in the texture, in pixels from its top left corner. By default, the whole texture, even if its size
   * changes.
   */
  rect?: Rect;
  /** The position of `rect` in the original picture and the size of that, in pixels. Shadows may extend beyond it. */
  untrimmed?: Rect;
  /** Pixels per design pixel. */
  density?: number;
  /** The widths of the borders that aren't stretched, in design pixels: left, top, right, bottom. */
  slices?: readonly [number, number, number, number];
  flipX?: boolean;
  flipY?: boolean;
}

/**
 * A picture in a texture. It isn't responsible for destroying the texture. Frames are never modified: `with` creates a
 * changed copy.
 */
export class Frame implements Size {
  readonly name: string;
  readonly density: number;
  readonly slices: FrameOptions["slices"];
  readonly flipX: boolean;
  readonly flipY: boolean;

  constructor(
    readonly texture: Texture,
    private readonly options: FrameOptions = {},
  ) {
    this.name = options.name ?? "";
    this.density = options.density ?? 1;
    this.slices = options.slices;
    this.flipX = options.flipX ?? false;
    this.flipY = options.flipY ?? false;
  }

  get isValid(): boolean {
    return this.texture.isValid;
  }

  get rect(): Rect {
    return this.options.rect ?? new Rect(0, 0, this.texture.width, this.texture.height);
  }

  get untrimmed(): Rect {
    return this.options.untrimmed ?? new Rect(0, 0, this.rect.width, this.rect.height);
  }

  /** In design pixels, including transparent borders. */
  get width(): number {
    return this.untrimmed.width / this.density;
  }

  get height(): number {
    return this.untrimmed.height / this.density;
  }

  /** How far the picture extends beyond its size, for example because of a shadow. */
  get overhang(): number {
    const { rect, untrimmed: whole } = this;
    const beyond = [-whole.x, -whole.y, whole.x + rect.width - whole.width, whole.y + rect.height - whole.height];
    return Math.max(0, ...beyond) / this.density;
  }

  get trimmedSize(): Size {
    return { width: this.rect.width / this.density, height: this.rect.height / this.density };
  }

  with(changes: FrameOptions): Frame {
    return new Frame(this.texture, { ...this.options, ...changes });
  }
}
