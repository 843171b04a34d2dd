import { CLEAR, type Container, Matrix, type TextureSource, type WebGLRenderer } from "pixi.js";
import type { Color, Mat4 } from "../../math";
import { device } from "./device";
import { pen } from "./pen";

/** The target of drawing: the source of a render texture, or the screen. */
export type Surface = TextureSource | "screen";

export function bindSurface(renderer: WebGLRenderer, surface: Surface, clearTo?: Color): void {
  device.reclaim();
  const clear = clearTo ? CLEAR.ALL : CLEAR.NONE;
  renderer.renderTarget.bind({
    target: targetOf(renderer, surface),
    clear,
    clearColor: clearTo && premultiplied(clearTo),
  });
}

/** `transform` replaces the container's own transformation. It converts to pixels from the top left corner. */
export function drawOnto(renderer: WebGLRenderer, surface: Surface, container: Container, transform: Matrix): void {
  device.reclaim();
  pen.reset(renderer.gl);
  renderer.render({ container, transform, target: targetOf(renderer, surface), clear: false });
}

/** Converts a transformation to that of the renderer, where y points down. */
export function flatten({ values }: Mat4, into = new Matrix()): Matrix {
  return into.set(values[0], -values[1], -values[4], values[5], values[12], -values[13]);
}

function targetOf(renderer: WebGLRenderer, surface: Surface) {
  return surface === "screen" ? renderer.view.renderTarget : surface;
}

function premultiplied({ r, g, b, a }: Color): [number, number, number, number] {
  const share = a / 255 / 255;
  return [r * share, g * share, b * share, a / 255];
}
