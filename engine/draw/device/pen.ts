import type { WebGLRenderer } from "pixi.js";
import { Rect } from "../../math";

export type Wash = "grey" | "white";

const LAST_STENCIL_VALUE = 255;
const DEEPEST_NESTING = 16;

/**
 * The state for the next drawings: grey or white, inside which masks, or as the shape of a mask. Unrotated rectangles
 * are masked with the scissor test, which costs almost nothing, all other shapes with the stencil buffer. Each
 * outermost mask uses a new stencil value, so that only nested masks must be removed from the buffer.
 */
class Pen {
  /** The number of grey and white ancestors at this point of the drawing order. */
  readonly washes: Record<Wash, number> = { grey: 0, white: 0 };
  /** Set while the shape of a mask is drawn: pixels with a higher alpha belong to the shape. */
  threshold: number | null = null;

  /** The areas of the current rectangular masks. Each is inside the previous one. */
  readonly #areas: Rect[] = [];
  #depth = 0;
  #value = 0;
  #highest = LAST_STENCIL_VALUE;

  /** Called before a tree is drawn. The content of the stencil buffer is unknown then. */
  reset(gl: WebGL2RenderingContext): void {
    const brokeOff = this.#depth > 0 || this.#areas.length > 0;
    this.#areas.length = 0;
    this.washes.grey = this.washes.white = this.#depth = 0;
    this.#highest = LAST_STENCIL_VALUE;
    if (brokeOff) this.restore(gl);
  }

  /** Restricts drawing to this area of the surface until `endArea`. */
  beginArea(gl: WebGL2RenderingContext, area: Rect): void {
    const around = this.#areas.at(-1);
    this.#areas.push(around ? overlapOf(area, around) : area);
    this.#cutArea(gl);
  }

  endArea(gl: WebGL2RenderingContext): void {
    this.#areas.pop();
    this.#cutArea(gl);
  }

  /** Sets the state of the context again after other code has changed it. */
  restore(gl: WebGL2RenderingContext): void {
    this.clip(gl);
    this.#cutArea(gl);
  }

  /** Everything drawn until `clip` belongs to the shape of the mask. */
  beginMask(renderer: WebGLRenderer, threshold: number): void {
    const { gl } = renderer;
    if (this.#depth++ > 0) {
      this.#beginShape(gl, threshold, gl.EQUAL, this.#value++, gl.INCR);
    } else {
      if (this.#highest > LAST_STENCIL_VALUE - DEEPEST_NESTING) this.#clearStencil(renderer);
      this.#value = ++this.#highest;
      this.#beginShape(gl, threshold, gl.ALWAYS, this.#value, gl.REPLACE);
    }
  }

  /** Returns true if the shape must be drawn again before `clip`, to remove it from the stencil buffer. */
  endMask(gl: WebGL2RenderingContext, threshold: number): boolean {
    if (--this.#depth === 0) return false;
    this.#beginShape(gl, threshold, gl.EQUAL, this.#value--, gl.DECR);
    return true;
  }

  /** Ends the shape of a mask. From now on, colours are drawn inside the current masks. */
  clip(gl: WebGL2RenderingContext): void {
    this.threshold = null;
    gl.colorMask(true, true, true, true);
    if (this.#depth === 0) {
      gl.disable(gl.STENCIL_TEST);
      return;
    }
    gl.enable(gl.STENCIL_TEST);
    gl.stencilFunc(gl.EQUAL, this.#value, 0xff);
    gl.stencilOp(gl.KEEP, gl.KEEP, gl.KEEP);
  }

  #cutArea(gl: WebGL2RenderingContext): void {
    const area = this.#areas.at(-1);
    if (!area) {
      gl.disable(gl.SCISSOR_TEST);
      return;
    }
    gl.enable(gl.SCISSOR_TEST);
    gl.scissor(area.x, area.y, area.width, area.height);
  }

  #beginShape(gl: WebGL2RenderingContext, threshold: number, test: GLenum, value: number, write: GLenum): void {
    this.threshold = threshold;
    gl.colorMask(false, false, false, false);
    gl.enable(gl.STENCIL_TEST);
    gl.stencilFunc(test, value, 0xff);
    gl.stencilOp(gl.KEEP, gl.KEEP, write);
  }

  #clearStencil({ gl, renderTarget }: WebGLRenderer): void {
    renderTarget.ensureDepthStencil();
    gl.disable(gl.SCISSOR_TEST);
    gl.clear(gl.STENCIL_BUFFER_BIT);
    if (this.#areas.length > 0) gl.enable(gl.SCISSOR_TEST);
    this.#highest = 0;
  }
}

function overlapOf(one: Rect, other: Rect): Rect {
  const [x, y] = [Math.max(one.x, other.x), Math.max(one.y, other.y)];
  return new Rect(
    x,
    y,
    Math.max(0, Math.min(one.xMax, other.xMax) - x),
    Math.max(0, Math.min(one.yMax, other.yMax) - y),
  );
}

export const pen = new Pen();
