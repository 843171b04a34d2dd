import type { Matrix, WebGLRenderer } from "pixi.js";
import { guard } from "../events";
import { type Mat4, Rect } from "../math";
import { device } from "./device/device";
import { pen } from "./device/pen";
import { Look } from "./look";
import type { Shot } from "./mirror/draw-tree";
import { Turn } from "./mirror/turn";

/** A place in the order of drawing where another renderer draws onto the screen, with the same context. */
export class GuestLook extends Look<Turn> {
  /**
   * Gets the node's rectangle in device pixels from the canvas's LOWER left, as `gl.viewport` takes it.
   * Where `handedOver`, another has used the context since its last turn, and the guest first forgets what it believed
   * of its state. It may leave any state behind. Masks don't cut it.
   */
  draw: ((viewport: Rect, handedOver: boolean) => void) | null = null;

  /** Set by the engine before each drawing: something opaque lies above it, so it needn't draw. */
  isCovered = false;

  #isAhead = false;
  #placed: { shot: Shot; world: Mat4; viewport: Rect } | null = null;

  /** For this room. `transform` is asked only when the node or the shot is no longer what it was. */
  viewportIn(shot: Shot, transform: () => Matrix): Rect {
    const world = this.node.worldMatrix;
    if (this.#placed?.shot !== shot || this.#placed.world !== world)
      this.#placed = { shot, world, viewport: this.#viewportAt(transform(), shot.pixels.height) };
    return this.#placed.viewport;
  }

  /** For the engine: draws now, and skips its own turn while the rest is drawn. */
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

  /** `transform` leads to pixels of the screen, from its top left. */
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
