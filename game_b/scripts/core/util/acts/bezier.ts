/*
 * Builds a tween that sets a node's position from its progress, while `values` can change other
 * properties alongside.
 */
import type { Point } from "#engine/math";
import type { Node } from "#engine/node";
import { type Tween, type TweenOptions, type TweenValues, tween } from "#engine/time";

/** Moves along a quadratic Bézier curve. The caller must start the tween. */
export function bezierTo(
  node: Node,
  duration: number,
  start: Point,
  control: Point,
  end: Point,
  values: TweenValues<Node> = {},
  options: TweenOptions = {},
): Tween<Node> {
  const along = (axis: "x" | "y", t: number) =>
    (1 - t) ** 2 * start[axis] + 2 * t * (1 - t) * control[axis] + t ** 2 * end[axis];
  // Placed after `options` below, so it replaces an `onUpdate` passed there. Halfway, with 0, 10
  // and 0 on an axis, the node is at 5.
  const onUpdate = (t: number) => node.setPosition(along("x", t), along("y", t));
  return tween(node).to(duration, values, { ...options, onUpdate });
}
