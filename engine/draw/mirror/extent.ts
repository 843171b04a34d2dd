import { Rect } from "../../math";
import type { Node } from "../../node";

/** The sides of a rectangle, with y up. */
export interface Extent {
  left: number;
  bottom: number;
  right: number;
  top: number;
}

/** Doesn't overlap with anything. */
export const NOWHERE: Extent = { left: Infinity, bottom: Infinity, right: -Infinity, top: -Infinity };
export const EVERYWHERE: Extent = { left: -Infinity, bottom: -Infinity, right: Infinity, top: Infinity };

export function overlap(one: Extent, other: Extent): boolean {
  return one.left <= other.right && other.left <= one.right && one.bottom <= other.top && other.bottom <= one.top;
}

export function contains(outer: Extent, inner: Extent): boolean {
  return (
    outer.left <= inner.left && inner.right <= outer.right && outer.bottom <= inner.bottom && inner.top <= outer.top
  );
}

export function union(one: Extent, other: Extent): Extent {
  return {
    left: Math.min(one.left, other.left),
    bottom: Math.min(one.bottom, other.bottom),
    right: Math.max(one.right, other.right),
    top: Math.max(one.top, other.top),
  };
}

export function intersection(one: Extent, other: Extent): Extent {
  return {
    left: Math.max(one.left, other.left),
    bottom: Math.max(one.bottom, other.bottom),
    right: Math.min(one.right, other.right),
    top: Math.min(one.top, other.top),
  };
}

export function isSame(one: Extent | null, other: Extent | null): boolean {
  if (!one || !other) return one === other;
  return one.left === other.left && one.bottom === other.bottom && one.right === other.right && one.top === other.top;
}

/** A node's rectangle in its local coordinates, extended by a margin. */
export function extentOf({ localRect: { x, y, xMax, yMax } }: Node, margin = 0): Extent {
  return { left: x - margin, bottom: y - margin, right: xMax + margin, top: yMax + margin };
}

/** Converts from the node's coordinates to those of its parent. */
export function outward(extent: Extent, node: Node): Extent {
  const { left, bottom, right, top } = extent;
  if (left > right || left === -Infinity) return extent;
  if (!isUpright(node)) {
    const { corners } = new Rect(left, bottom, right - left, top - bottom);
    const { x, y, xMax, yMax } = Rect.around(corners.map((corner) => node.localMatrix.transformPoint(corner)));
    return { left: x, bottom: y, right: xMax, top: yMax };
  }
  const { x, y, scaleX, scaleY } = node;
  return {
    left: x + scaleX * (scaleX < 0 ? right : left),
    bottom: y + scaleY * (scaleY < 0 ? top : bottom),
    right: x + scaleX * (scaleX < 0 ? left : right),
    top: y + scaleY * (scaleY < 0 ? bottom : top),
  };
}

/** Converts from the parent's coordinates to those of the node. Returns null if the node is rotated. */
export function inward({ left, bottom, right, top }: Extent, node: Node): Extent | null {
  const { x, y, scaleX, scaleY } = node;
  if (!isUpright(node) || scaleX <= 0 || scaleY <= 0) return null;
  return {
    left: (left - x) / scaleX,
    bottom: (bottom - y) / scaleY,
    right: (right - x) / scaleX,
    top: (top - y) / scaleY,
  };
}

function isUpright({ isFlat, angle }: Node): boolean {
  return isFlat && angle === 0;
}
