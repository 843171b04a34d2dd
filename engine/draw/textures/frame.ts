import { Rect, type Size } from "../../math";
import type { Texture } from "./texture";

export interface FrameOptions {
  name?: string;
  /** Pixels of the texture, from its top left. Without it the whole texture, whatever its size becomes. */
  rect?: Rect;
  /** In pixels: the offset of `rect` in the picture's box, and the box's size. A shadow may hang over the box. */
  untrimmed?: Rect;
  /** Pixels to one design pixel. */
  density?: number;
  /** Borders that don't stretch, in design pixels: left, top, right, bottom. */
  slices?: readonly [number, number, number, number];
  flipX?: boolean;
  flipY?: boolean;
}

/** A picture inside a texture, which it doesn't own. It never changes; `with` makes a changed copy. */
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

  /** In design pixels, clear borders included. */
  get width(): number {
    return this.untrimmed.width / this.density;
  }

  get height(): number {
    return this.untrimmed.height / this.density;
  }

  /** How far it paints beyond its size at most, like a shadow. */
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
