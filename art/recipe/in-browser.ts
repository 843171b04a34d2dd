import type { Pixels } from "./recipe";

/**
 * A `draw` function for baked pictures that need WebGL. The module is loaded in a browser page, and its default export
 * is called with `args`, which must be serialisable. It returns a canvas or pixels.
 */
export function inBrowser(module: URL, ...args: unknown[]): () => Promise<Pixels> {
  return async () => (await import("../pictures/photograph")).photograph(module, args);
}
