import { clamp } from "../../math";
import { type Extent, extentOf, NOWHERE } from "../mirror/extent";
import type { Frame } from "../textures/frame";
import { type Fill, filledMesh } from "./fill";
import type { Patch } from "./patch";
import { PatchLook } from "./patch-look";
import { gridOf } from "./sprite-mesh";

/** What a new frame does to the node: gives it its size, keeps its width and sets the height in proportion, or nothing. */
export type Sizing = "frame" | "width" | "node";

/** A picture over the node's rectangle. A frame with slices keeps its borders. */
export class Sprite extends PatchLook {
  static override stored = [
    "sizing",
    "trimmed",
    "frame",
    "color",
    "blend",
    "grey",
    "white",
    "fill",
    "fillStart",
    "fillRange",
  ];

  #frame: Frame | null = null;
  #sizing: Sizing = "frame";
  #trimmed = false;
  #fill: Fill = "none";
  #fillStart = 0;
  #fillRange = 1;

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

  override get reach(): Extent {
    const frame = this.#frame;
    if (!frame) return NOWHERE;
    const { width, height } = this.node;
    return extentOf(this.node, frame.overhang * Math.max(1, width / frame.width, height / frame.height));
  }

  protected redraw(view: Patch): void {
    const { box } = this;
    const frame = this.#frame?.isValid && box.width > 0 && box.height > 0 ? this.#frame : null;
    const mesh =
      frame && filledMesh(gridOf(frame, box, this.#trimmed), box, this.#fill, this.#fillStart, this.#fillRange);
    this.show(view, frame?.texture ?? null, mesh);
  }

  #fitNode(): void {
    this.invalidate();
    if (!this.#frame || this.#sizing === "node") return;
    const { width, height } = this.#trimmed ? this.#frame.trimmedSize : this.#frame;
    if (this.#sizing === "frame") this.node.setSize(width, height);
    else this.node.height = (this.node.width * height) / width;
  }
}
