import { clamp } from "../../math";
import { type Extent, extentOf, NOWHERE } from "../mirror/extent";
import type { Frame } from "../textures/frame";
import { type Fill, filledMesh } from "./fill";
import type { Patch } from "./patch";
import { PatchLook } from "./patch-look";
import { gridOf } from "./sprite-mesh";

/**
 * How a new frame changes the size of the node: to that of the frame, only its height, according to the frame's
 * proportions, or not at all.
 */
export type Sizing = "frame" | "width" | "node";

/** Draws a picture in the node's rectangle. If the frame has slices, its borders aren't stretched. */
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

  /** If it is missing or destroyed, nothing is drawn. */
  get frame(): Frame | null {
    return this.#frame;
  }

  set frame(frame: Frame | null) {
    if (frame === this.#frame) return;
    this.#frame = frame;
    this.#fitNode();
  }

  /** Changing it can resize the node immediately. To keep the node's size, set it before the frame. */
  get sizing(): Sizing {
    return this.#sizing;
  }

  set sizing(sizing: Sizing) {
    this.#sizing = sizing;
    this.#fitNode();
  }

  /** Whether the node's rectangle excludes the transparent borders that were cut off the frame. */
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

  /** Negative values fill in the opposite direction. */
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
