import type { Matrix, WebGLRenderer } from "pixi.js";
import { guard } from "../events";
import { Rect } from "../math";
import { device } from "./device/device";
import { pen } from "./device/pen";
import { Look } from "./look";
import { Turn } from "./mirror/turn";

/** A place in the order of drawing where another renderer draws onto the screen, with the same context. */
export class GuestLook extends Look<Turn> {
  /**
   * Gets the node's rectangle in device pixels from the canvas's LOWER left, as `gl.viewport` takes it.
   * The guest first forgets what it believed of the context's state, and may leave any behind. Masks don't cut it.
   */
  draw: ((viewport: Rect) => void) | null = null;

  protected createView(): Turn {
    return new Turn((renderer, transform) => this.#host(renderer, transform));
  }

  protected redraw(): void {}

  #host(renderer: WebGLRenderer, transform: Matrix): void {
    const { gl, renderTarget } = renderer;
    if (!this.draw || !renderTarget.renderTarget.isRoot) return;
    const { x, y, width, height } = this.box;
    const corners = new Rect(x, y, width, height).corners.map((corner) => transform.apply(corner));
    const viewport = Rect.around(
      corners.map(({ x, y }) => ({ x: Math.round(x), y: gl.canvas.height - Math.round(y) })),
    );
    const bound = renderTarget.getBindState();
    gl.disable(gl.STENCIL_TEST);
    gl.bindVertexArray(null);
    guard(this.draw, this, viewport);
    device.reclaim();
    renderTarget.bind(bound);
    pen.clip(gl);
  }
}
