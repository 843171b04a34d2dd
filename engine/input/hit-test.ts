import type { Point } from "../math";
import { type Node, scenes } from "../node";
import { capturing, FINGER_EVENTS } from "./touch";
import { TouchArea } from "./touch-area";

const HEARD = FINGER_EVENTS.flatMap((type) => [type, capturing(type)]);

/**
 * Returns the topmost node that takes touches at a point in world coordinates. `ignored` and its descendants are
 * skipped.
 */
export function hitTest(point: Point, node: Node = scenes.current, ignored?: Node): Node | null {
  if (node === ignored || !node.isLive || !node.visible) return null;
  const area = areaOf(node);
  if (area?.passThrough || (area?.clips && !covers(node, point))) return null;
  for (const child of node.children.toReversed()) {
    const hit = hitTest(point, child, ignored);
    if (hit) return hit;
  }
  const takesTouches = area?.solid || HEARD.some((type) => node.hasListener(type));
  return takesTouches && covers(node, point) ? node : null;
}

export function covers(node: Node, point: Point): boolean {
  const local = node.worldMatrix.inverse()?.transformPoint(point);
  if (!local) return false;
  return areaOf(node)?.contains?.(local, node) ?? node.localRect.contains(local);
}

export function areaOf(node: Node): TouchArea | null {
  const area = node.getComponent(TouchArea);
  return area?.enabled ? area : null;
}
