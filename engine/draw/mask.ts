import { Texture as FlatTexture } from "pixi.js";
import type { Node } from "../node";
import { Look } from "./look";
import { type Extent, NOWHERE } from "./mirror/extent";
import { Patch } from "./sprite/patch";
import { plainQuad, quadsAround } from "./sprite/sprite-mesh";

/**
 * "look": the node's own looks, which are then not seen.
 * "rect": the node's rectangle; its own looks are cut like its children.
 * "hole": all but the node's rectangle.
 * A child node: all that this child draws, which is then not seen; it cuts the node's own looks too.
 */
export type MaskShape = "look" | "rect" | "hole" | Node;

/**
 * Shows of its node's children only what lies inside a shape. An upright rectangle costs no draw of its own, any other
 * shape one, or two inside another mask.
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

  /** A picture is shape where its alpha is above this. */
  get threshold(): number {
    return this.#threshold;
  }

  set threshold(threshold: number) {
    if (threshold === this.#threshold) return;
    this.#threshold = threshold;
    this.rearrange();
  }

  /** It is never seen itself. */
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
