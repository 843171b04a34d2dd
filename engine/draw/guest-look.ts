import type { Matrix, WebGLRenderer } from "pixi.js";
import { guard } from "../events";
import { type Mat4, Rect } from "../math";
import { device } from "./device/device";
import { pen } from "./device/pen";
import { Look } from "./look";
import type { Shot } from "./mirror/draw-tree";
import { Turn } from "./mirror/turn";

/** Lets another renderer draw to the screen at this position in the drawing order, with the same WebGL context. */
export class GuestLook extends Look<Turn> {
  /**
   * Gets the node's rectangle in device pixels from the LOWER left corner of the canvas, like `gl.viewport`. If
   * `handedOver` is true, other code has used the context since the last call, so the renderer must reset its cached
   * state. It may leave the context in any state. Masks have no effect.
   */
  draw: ((viewport: Rect, handedOver: boolean) => void) | null = null;

  /** Set before each frame. If it is true, something opaque covers the look, so it isn't drawn. */
  isCovered = false;

  #isAhead = false;
  #placed: { shot: Shot; world: Mat4; viewport: Rect } | null = null;

  /** Only used inside `engine/draw`. `transform` is only called if the node or the shot has changed. */
  viewportIn(shot: Shot, transform: () => Matrix): Rect {
    const world = this.node.worldMatrix;
    if (this.#placed?.shot !== shot || this.#placed.world !== world)
      this.#placed = { shot, world, viewport: this.#viewportAt(transform(), shot.pixels.height) };
    return this.#placed.viewport;
  }

  /** Only used inside `engine/draw`. Draws immediately, and isn't drawn again during `drawRest`. */
  drawAhead(viewport: Rect, drawRest: () => void): void {
    this.#paint(viewport);
    this.#isAhead = true;
    try {
      drawRest();
    } finally {
      this.#isAhead = false;
    }
  }

  protected createView(): Turn {
    return new Turn((renderer, transform) => this.#takeTurn(renderer, transform));
  }

  protected redraw(): void {
    this.#placed = null;
  }

  #takeTurn({ gl, renderTarget }: WebGLRenderer, transform: Matrix): void {
    if (this.#isAhead || this.isCovered || !renderTarget.renderTarget.isRoot) return;
    const bound = renderTarget.getBindState();
    this.#paint(this.#viewportAt(transform, gl.canvas.height));
    device.reclaim();
    renderTarget.bind(bound);
    pen.restore(gl);
  }

  /** `transform` converts to pixels of the screen, from its top left corner. */
  #viewportAt({ a, b, c, d, tx, ty }: Matrix, screenHeight: number): Rect {
    const { x, y, width, height } = this.box;
    const across = (Math.abs(a * width) + Math.abs(c * height)) / 2;
    const down = (Math.abs(b * width) + Math.abs(d * height)) / 2;
    const atX = a * (x + width / 2) + c * (y + height / 2) + tx;
    const atY = b * (x + width / 2) + d * (y + height / 2) + ty;
    const left = Math.round(atX - across);
    const bottom = Math.round(atY + down);
    return new Rect(left, screenHeight - bottom, Math.round(atX + across) - left, bottom - Math.round(atY - down));
  }

  #paint(viewport: Rect): void {
    if (this.draw) guard(this.draw, this, viewport, device.lend(this));
  }
}
