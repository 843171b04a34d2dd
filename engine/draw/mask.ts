import { Texture as FlatTexture } from "pixi.js";
import type { Node } from "../node";
import { Look } from "./look";
import { type Extent, NOWHERE } from "./mirror/extent";
import { Patch } from "./sprite/patch";
import { plainQuad, quadsAround } from "./sprite/sprite-mesh";

/**
 * "look": the drawings of the node's other looks, which become invisible.
 * "rect": the node's rectangle. The node's own looks are masked as well.
 * "hole": everything except the node's rectangle.
 * A child node: its drawing, which becomes invisible. The node's own looks are masked as well.
 */
export type MaskShape = "look" | "rect" | "hole" | Node;

/**
 * Only shows those parts of its node's children that are inside a shape. An unrotated rectangle needs no additional
 * draw call, other shapes need one, or two inside another mask.
 */
export class Mask extends Look<Patch> {
  static override stored = ["shape", "threshold"];

  #shape: MaskShape = "look";
  #threshold = 0.1;

  get shape(): MaskShape {
    return this.#shape;
  }

  set shape(shape: MaskShape) {
    if (shape === this.#shape) return;
    this.#shape = shape;
    this.invalidate();
    this.rearrange();
  }

  /** Pixels of a picture belong to the shape if their alpha is greater than this. */
  get threshold(): number {
    return this.#threshold;
  }

  set threshold(threshold: number) {
    if (threshold === this.#threshold) return;
    this.#threshold = threshold;
    this.rearrange();
  }

  /** The shape itself is invisible. */
  override get reach(): Extent {
    return NOWHERE;
  }

  protected createView(): Patch {
    return new Patch();
  }

  protected redraw(view: Patch): void {
    const mesh = this.#shape === "rect" ? plainQuad(this.box) : this.#shape === "hole" ? quadsAround(this.box) : null;
    view.show(FlatTexture.WHITE, mesh);
  }
}
