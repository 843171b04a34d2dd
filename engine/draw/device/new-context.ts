/**
 * Has its size from the start: to get another, a context waits for the graphics card.
 * A built page runs a copy of this function while the code is on its way, so it may name nothing outside itself.
 */
export function newContext(antialias: boolean): WebGL2RenderingContext | null {
  const canvas = document.createElement("canvas");
  const ratio = Math.min(window.devicePixelRatio, 2);
  canvas.width = Math.round(Math.max(1, window.innerWidth) * ratio);
  canvas.height = Math.round(Math.max(1, window.innerHeight) * ratio);
  return canvas.getContext("webgl2", { alpha: false, stencil: true, depth: true, antialias });
}
