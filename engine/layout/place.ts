import type { Follow } from "../node";

/** The position and size of an element in design pixels. It is the same for nodes and boxes. */
export interface Place {
  /** The position of the pivot relative to the parent's top left corner, with y down, unless `from` is set. */
  x?: number;
  y?: number;
  /** With "anchor", `x` and `y` are relative to the parent's anchor, with y up. */
  from?: "corner" | "anchor";
  w?: number;
  h?: number;
  /** Relative to the size, from the top left corner. The default is [0, 0]. */
  pivot?: readonly [x: number, y: number];
  scale?: number | readonly [x: number, y: number];
  /** Clockwise, in degrees. */
  turn?: number;
  /** Between 0 and 1. */
  alpha?: number;
  hidden?: boolean;
  z?: number;
  /** The render layer of the element and its descendants. */
  layer?: number;
  /**
   * How the element follows changes of the parent's size. For nodes, values can be 0, 0.5 and 1. Without a value, the
   * distance from the parent's anchor stays the same.
   */
  follow?: Follow;
}

/** `x` and `y` are the position of the middle. */
export function middle(x: number, y: number, w?: number, h?: number): Place {
  return { x, y, w, h, pivot: [0.5, 0.5] };
}

/** `x` and `y` are the position of the middle relative to the parent's anchor, with y up. */
export function at(x: number, y: number, w?: number, h?: number): Place {
  return { x, y, w, h, pivot: [0.5, 0.5], from: "anchor" };
}

/** The size changes by the same amount as that of the parent: `{ w: 750, h: 1334, follow: FILL }`. */
export const FILL: Follow = { w: 1, h: 1 };
