import type { Follow } from "../node";

/** Where an element stands, in design pixels, whichever face its node gets. */
export interface Place {
  /** Where the pivot lies: from the parent's top left corner, y down, unless `from` tells otherwise. */
  x?: number;
  y?: number;
  /** "anchor": `x` and `y` are measured from the parent's anchor, y up. */
  from?: "corner" | "anchor";
  w?: number;
  h?: number;
  /** Shares of the size, from the top left corner, where it lies by default. */
  pivot?: readonly [x: number, y: number];
  scale?: number | readonly [x: number, y: number];
  /** Degrees, clockwise. */
  turn?: number;
  /** 0 to 1. */
  alpha?: number;
  hidden?: boolean;
  z?: number;
  /** Render layer of the element and all below it. */
  layer?: number;
  /** On a plain node the shares may be 0, 0.5 and 1; an axis that it doesn't name stays as far from the anchor. */
  follow?: Follow;
}

/** A place told by its middle. */
export function middle(x: number, y: number, w?: number, h?: number): Place {
  return { x, y, w, h, pivot: [0.5, 0.5] };
}

/** A place told by its middle, as a plain node tells its own: from the parent's anchor, y up. */
export function at(x: number, y: number, w?: number, h?: number): Place {
  return { x, y, w, h, pivot: [0.5, 0.5], from: "anchor" };
}

/** Follows the whole growth of the parent: `{ w: 750, h: 1334, follow: FILL }`. */
export const FILL: Follow = { w: 1, h: 1 };
