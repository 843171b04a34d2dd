import { Texture as FlatTexture } from "pixi.js";
import { Color, clamp } from "../../math";
import type { Blend } from "../blend";
import { Look } from "../look";
import type { Frame } from "../textures/frame";
import type { Texture } from "../textures/texture";
import { type Fill, filledMesh } from "./fill";
import { Patch } from "./patch";
import { gridOf } from "./sprite-mesh";

/** What a new frame does to the node: gives it its size, keeps its width and sets the height in proportion, or nothing. */
export type Sizing = "frame" | "width" | "node";

/** A picture over the node's rectangle. A frame with slices keeps its borders. */
export class Sprite extends Look<Patch> {
  static override stored = ["sizing", "trimmed", "frame", "color", "blend", "fill", "fillStart", "fillRange"];

  #frame: Frame | null = null;
  #sizing: Sizing = "frame";
  #trimmed = false;
  #color = Color.WHITE;
  #blend: Blend = "normal";
  #fill: Fill = "none";
  #fillStart = 0;
  #fillRange = 1;
  #watched: Texture | null = null;

  /** Without one, or with a dead one, nothing is drawn. */
  get frame(): Frame | null {
    return this.#frame;
  }

  set frame(frame: Frame | null) {
    if (frame === this.#frame) return;
    this.#frame = frame;
    this.#fitNode();
  }

  /** It acts at once: set it before the frame. */
  get sizing(): Sizing {
    return this.#sizing;
  }

  set sizing(sizing: Sizing) {
    this.#sizing = sizing;
    this.#fitNode();
  }

  /** Whether the clear borders that were cut off the frame are left out of the node's rectangle too. */
  get trimmed(): boolean {
    return this.#trimmed;
  }

  set trimmed(trimmed: boolean) {
    this.#trimmed = trimmed;
    this.#fitNode();
  }

  /** Multiplied in, alpha too. Children don't inherit it. */
  get color(): Color {
    return this.#color;
  }

  set color(color: Color) {
    this.#color = color;
    if (this.view) this.#tint(this.view);
  }

  get blend(): Blend {
    return this.#blend;
  }

  set blend(blend: Blend) {
    this.#blend = blend;
    this.invalidate();
  }

  get fill(): Fill {
    return this.#fill;
  }

  set fill(fill: Fill) {
    this.#fill = fill;
    this.invalidate();
  }

  get fillStart(): number {
    return this.#fillStart;
  }

  set fillStart(share: number) {
    this.#fillStart = clamp(share, -1, 1);
    this.invalidate();
  }

  /** Below 0 it runs backwards from the start. */
  get fillRange(): number {
    return this.#fillRange;
  }

  set fillRange(share: number) {
    this.#fillRange = clamp(share, -1, 1);
    this.invalidate();
  }

  override release(): void {
    this.#watch(null);
    super.release();
  }

  protected createView(): Patch {
    return new Patch();
  }

  protected redraw(view: Patch): void {
    const { box } = this;
    const frame = this.#frame?.isValid && box.width > 0 && box.height > 0 ? this.#frame : null;
    const mesh =
      frame && filledMesh(gridOf(frame, box, this.#trimmed), box, this.#fill, this.#fillStart, this.#fillRange);
    view.show(frame?.texture.flat ?? FlatTexture.EMPTY, mesh);
    view.blendMode = this.#blend;
    this.#tint(view);
    this.#watch(frame?.texture ?? null);
  }

  #tint(view: Patch): void {
    view.tint = this.#color.rgb;
    view.alpha = this.#color.a / 255;
  }

  #watch(texture: Texture | null): void {
    this.#watched?.viewers.delete(this);
    texture?.addViewer(this);
    this.#watched = texture;
  }

  #fitNode(): void {
    this.invalidate();
    if (!this.#frame || this.#sizing === "node") return;
    const { width, height } = this.#trimmed ? this.#frame.trimmedSize : this.#frame;
    if (this.#sizing === "frame") this.node.setSize(width, height);
    else this.node.height = (this.node.width * height) / width;
  }
}
