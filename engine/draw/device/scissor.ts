import { type Container, Matrix, type WebGLRenderer } from "pixi.js";
import { Rect } from "../../math";

const toSurface = new Matrix();

/**
 * Returns the transformation from a view's coordinates to pixels of the current surface, from its top left corner. The
 * result is overwritten by the next call.
 */
export function placeOf(view: Container, { globalUniforms }: WebGLRenderer, into = toSurface): Matrix {
  return into.appendFrom(view.groupTransform, globalUniforms.globalUniformData.worldTransformMatrix);
}

/**
 * Converts a rectangle in a view's coordinates, with y up, to the pixels for `gl.scissor`. Returns null if the stencil
 * buffer must be used instead, because the rectangle is rotated or the screen uses antialiasing.
 */
export function pixelsOf(view: Container, { x, y, xMax, yMax }: Rect, renderer: WebGLRenderer): Rect | null {
  const { gl, renderTarget } = renderer;
  const { isRoot } = renderTarget.renderTarget;
  const { a, b, c, d, tx, ty } = placeOf(view, renderer);
  if (b !== 0 || c !== 0 || (isRoot && smoothsEdges(gl))) return null;
  const [left, right] = spanOf(tx + a * x, tx + a * xMax);
  const [top, bottom] = spanOf(ty - d * yMax, ty - d * y);
  return new Rect(left, isRoot ? gl.canvas.height - bottom : top, right - left, bottom - top);
}

/** Whether a context uses antialiasing. Cached, since asking the driver is slow. */
const smoothing = new WeakMap<WebGL2RenderingContext, boolean>();

function smoothsEdges(gl: WebGL2RenderingContext): boolean {
  let smooths = smoothing.get(gl);
  if (smooths === undefined) {
    smooths = gl.getContextAttributes()?.antialias ?? false;
    smoothing.set(gl, smooths);
  }
  return smooths;
}

function spanOf(one: number, other: number): [from: number, to: number] {
  const [low, high] = one < other ? [one, other] : [other, one];
  return [Math.ceil(low - 0.5), Math.ceil(high - 0.5)];
}
