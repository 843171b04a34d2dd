import type { Pixels } from "./recipe";

/**
 * A `draw` for baked pictures that need WebGL. The module runs in a page of its own, where its default export
 * is called with `args` (plain data) and returns a canvas, or pixels.
 */
export function inBrowser(module: URL, ...args: unknown[]): () => Promise<Pixels> {
  return async () => (await import("../pictures/photograph")).photograph(module, args);
}
