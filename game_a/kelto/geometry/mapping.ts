// Converts points and lengths from one node's space to another's.
import { type Mat4, type Point, Vec2 } from "#engine/math";
import type { Node } from "#engine/node";
import type { Hull } from "./polygons";

export function hullPointsToWorldXY(node: Node | null, points: Hull): Hull {
  return mapped(points, node?.isValid ? node.worldMatrix : null);
}

/** Returns `points` itself unless both nodes are valid. */
export function hullPointsBetweenNodes(from: Node | null, to: Node | null, points: Hull): Hull {
  return hullsBetweenNodes(from, to, [points])[0];
}

/** Like `hullPointsBetweenNodes`, but computes the matrix only once. */
export function hullsBetweenNodes(from: Node | null, to: Node | null, hulls: Hull[]): Hull[] {
  if (!from?.isValid || !to?.isValid) return hulls;
  const matrix = from === to ? null : to.worldMatrix.inverse()?.times(from.worldMatrix);
  return hulls.map((hull) => mapped(hull, matrix));
}

/** Moves the origin from the node's middle to its anchor. The fallbacks are used for a width or height of 0. */
export function hullYUpCenterToNodeLocal(points: Hull, fallbackW: number, fallbackH: number, node: Node): Hull {
  const x = Math.max(1, node.width || fallbackW) * (0.5 - node.anchorX);
  const y = Math.max(1, node.height || fallbackH) * (0.5 - node.anchorY);
  return points.map((point) => ({ x: x + point.x, y: y + point.y }));
}

/** Measured along the x axis of `from`. */
export function localLengthBetweenNodes(from: Node | null, to: Node | null, length: number): number {
  if (length <= 0 || !from?.isValid || !to?.isValid) return 0;
  const [start, end] = hullPointsBetweenNodes(from, to, [new Vec2(), new Vec2(length, 0)]);
  return Vec2.from(start).distanceTo(end);
}

function mapped(points: Hull, matrix: Mat4 | null | undefined): Hull {
  return points.map((point): Point => {
    const { x, y } = matrix?.transformPoint(point) ?? point;
    return { x, y };
  });
}
