/**
 * Sets the canvas size first, because resizing it later would wait for the GPU. Built pages contain a copy of this
 * function that runs before the modules are loaded, so it can't use anything outside itself.
 */
export function newContext(antialias: boolean): WebGL2RenderingContext | null {
  const canvas = document.createElement("canvas");
  const ratio = Math.min(window.devicePixelRatio, 2);
  canvas.width = Math.round(Math.max(1, window.innerWidth) * ratio);
  canvas.height = Math.round(Math.max(1, window.innerHeight) * ratio);
  return canvas.getContext("webgl2", { alpha: false, stencil: true, depth: true, antialias });
}
