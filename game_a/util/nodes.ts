import { Label, Shape, Sprite } from "#engine/draw";
import type { Color, Vec3 } from "#engine/math";
import type { Node } from "#engine/node";
import { FullScreen } from "#engine/widgets";

/** Keeps the node's pose in the world. A new parent from below the node is first lifted out, to stand beside it. */
export function reparent(node: Node, parent: Node | null): void {
  if (!parent?.isValid || !node.isValid || parent === node || parent === node.parent) return;
  if (node.contains(parent)) {
    if (!node.parent) {
      console.warn("[Node.reparent] 无法提升目标父节点，已取消 reparent");
      return;
    }
    parent.reparent(node.parent);
    parent.siblingIndex = node.siblingIndex + 1;
  }
  node.reparent(parent);
}

/** Degrees. */
export function getWorldEuler(node: Node): Vec3 {
  return node.worldRotation.toEuler();
}

/** Of the node's picture, shape or text; null without one. */
export function getColor(node: Node): Color | null {
  return lookOf(node)?.color ?? null;
}

export function setColor(node: Node, color: Color): void {
  const look = lookOf(node);
  if (look) look.color = color;
}

/** Keeps the node over the whole screen. */
export function fullWidget(node: Node): void {
  node.addComponent(FullScreen).align();
}

function lookOf(node: Node): { color: Color | null } | null {
  return node.getComponent(Sprite) ?? node.getComponent(Shape) ?? node.getComponent(Label);
}
