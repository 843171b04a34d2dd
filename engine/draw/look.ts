import type { Container } from "pixi.js";
import { guard } from "../events";
import type { Node } from "../node";
import { Drawn, Redo } from "./mirror/drawn";
import { EVERYWHERE, type Extent } from "./mirror/extent";

/**
 * What a node shows, under its children: one display object, whose origin is the node's anchor and whose y points down.
 * It is made and redrawn only just before it is seen, so a look can be set up without a screen.
 */
export abstract class Look<View extends Container = Container> extends Drawn {
  #view: View | null = null;
  #stale = true;

  protected abstract createView(): View;

  /** After `invalidate`, and after the node's size or anchor has changed. `renderable` isn't the look's to set. */
  protected abstract redraw(view: View): void;

  /** Undefined until it is first drawn. */
  protected get view(): View | null {
    return this.#view;
  }

  /** The node's rectangle in the space of the view. */
  protected get box(): Box {
    const { width, height, anchorX, anchorY } = this.node;
    return { x: -anchorX * width, y: (anchorY - 1) * height, width, height };
  }

  /** For the mirror: where it may paint, in the node's space. A mask doesn't draw what lies wholly beside it. */
  get reach(): Extent {
    return EVERYWHERE;
  }

  /** It paints every pixel of its rectangle. */
  get isOpaque(): boolean {
    return false;
  }

  /** A tree of nodes that it shows and that isn't part of its own node's: a 3D scene. */
  get shownTree(): Node | null {
    return null;
  }

  /** Asks for a `redraw` before it is next seen. */
  invalidate(): void {
    this.#stale = true;
    this.node.watcher?.changed(Redo.Look);
  }

  /** For the mirror. */
  freshView(resized: boolean): View {
    this.#view ??= this.createView();
    if (!this.#stale && !resized) return this.#view;
    this.#stale = false;
    guard(this.redraw, this, this.#view);
    return this.#view;
  }

  override release(): void {
    this.#view?.destroy({ children: true });
    this.#view = null;
    super.release();
  }
}

/** From the top left corner, y down. */
export interface Box {
  x: number;
  y: number;
  width: number;
  height: number;
}
