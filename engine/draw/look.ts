import type { Container } from "pixi.js";
import { guard } from "../events";
import type { Node } from "../node";
import { Drawn, Redo } from "./mirror/drawn";
import { EVERYWHERE, type Extent } from "./mirror/extent";

/**
 * The base class of components that draw something. Children of the node are in front of it. It has a view: a PixiJS
 * container whose origin is the node's anchor, with y down. The view is created and redrawn just before it becomes
 * visible, so looks also work without a screen.
 */
export abstract class Look<View extends Container = Container> extends Drawn {
  #view: View | null = null;
  #stale = true;

  protected abstract createView(): View;

  /** Called after `invalidate`, and when the node's size or anchor has changed. It must not change `renderable`. */
  protected abstract redraw(view: View): void;

  /** Null until it is drawn for the first time. */
  protected get view(): View | null {
    return this.#view;
  }

  /** The node's rectangle in coordinates of the view. */
  protected get box(): Box {
    const { width, height, anchorX, anchorY } = this.node;
    return { x: -anchorX * width, y: (anchorY - 1) * height, width, height };
  }

  /**
   * The area in which it draws, in the node's coordinates. If this is completely outside a mask, the look is skipped.
   */
  get reach(): Extent {
    return EVERYWHERE;
  }

  /** Whether it covers its whole rectangle. */
  get isOpaque(): boolean {
    return false;
  }

  /** The root of a separate tree that it draws, like a 3D scene. */
  get shownTree(): Node | null {
    return null;
  }

  /** Requests a call of `redraw` before the next frame in which it is visible. */
  invalidate(): void {
    this.#stale = true;
    this.node.watcher?.changed(Redo.Look);
  }

  /** Called by the mirror. */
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

/** `x` and `y` are the top left corner, with y down. */
export interface Box {
  x: number;
  y: number;
  width: number;
  height: number;
}
