import { CLEAR, type Container, Matrix, type TextureSource, type WebGLRenderer } from "pixi.js";
import type { Color, Mat4 } from "../../math";
import { device } from "./device";
import { pen } from "./pen";

/** What is drawn onto: the source of a render texture, or the screen. */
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

/** `transform` takes the place of the container's own, and leads to pixels from the top left. */
export function drawOnto(renderer: WebGLRenderer, surface: Surface, container: Container, transform: Matrix): void {
  device.reclaim();
  pen.reset(renderer.gl);
  renderer.render({ container, transform, target: targetOf(renderer, surface), clear: false });
}

/** The same move, turn and scale in the renderer's plane, where y points down. */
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
