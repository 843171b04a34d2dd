import type { WebGLRenderer } from "pixi.js";
import { Rect } from "../../math";

export type Wash = "grey" | "white";

const LAST_STENCIL_VALUE = 255;
const DEEPEST_NESTING = 16;

/**
 * How what comes next is drawn: washed or not, inside which masks, or as the shape of a mask.
 * Upright rectangles cut by the scissor, which costs next to nothing, all other shapes by the stencil.
 * Each outermost mask writes a stencil value of its own, so only nested ones have to be wiped off again.
 */
class Pen {
  /** How deeply grey and white subtrees are nested at this point of the drawing order. */
  readonly washes: Record<Wash, number> = { grey: 0, white: 0 };
  /** While a mask's shape is drawn: pixels with a higher alpha belong to it. */
  threshold: number | null = null;

  /** The areas of the rectangles that are open, each within the one before. */
  readonly #areas: Rect[] = [];
  #depth = 0;
  #value = 0;
  #highest = LAST_STENCIL_VALUE;

  /** A tree is about to be drawn, onto a stencil of unknown content. */
  reset(gl: WebGL2RenderingContext): void {
    const brokeOff = this.#depth > 0 || this.#areas.length > 0;
    this.#areas.length = 0;
    this.washes.grey = this.washes.white = this.#depth = 0;
    this.#highest = LAST_STENCIL_VALUE;
    if (brokeOff) this.restore(gl);
  }

  /** Draws only within this area of the surface until `endArea`. */
  beginArea(gl: WebGL2RenderingContext, area: Rect): void {
    const around = this.#areas.at(-1);
    this.#areas.push(around ? overlapOf(area, around) : area);
    this.#cutArea(gl);
  }

  endArea(gl: WebGL2RenderingContext): void {
    this.#areas.pop();
    this.#cutArea(gl);
  }

  /** After another has changed the state of the context. */
  restore(gl: WebGL2RenderingContext): void {
    this.clip(gl);
    this.#cutArea(gl);
  }

  /** What is drawn until `clip` is the shape of a mask. */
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

  /** True if the shape must be drawn once more before `clip`. */
  endMask(gl: WebGL2RenderingContext, threshold: number): boolean {
    if (--this.#depth === 0) return false;
    this.#beginShape(gl, threshold, gl.EQUAL, this.#value--, gl.DECR);
    return true;
  }

  /** Draws colours from here on, inside the masks that are open. */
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
