import { Label, Shape, Sprite } from "#engine/draw";
import type { Color, Vec3 } from "#engine/math";
import type { Node } from "#engine/node";
import { FullScreen } from "#engine/widgets";
import { isEmitter, partsIn } from "./emitters";

export function resetTransform(node: Node): void {
  node.setPosition(0, 0, 0);
  node.euler = { x: 0, y: 0 };
  node.setScale(1, 1, 1);
}

/** Also removes the particles that are visible now. */
export function stopParticles(root: Node): void {
  for (const emitter of partsIn(root).filter(isEmitter)) {
    emitter.stop();
    emitter.clear();
  }
}

/** Clamps at 0, while the sprite itself also accepts negative values. */
export function setFillStart(sprite: Sprite, share: number): void {
  sprite.fillStart = Math.max(0, share);
}

/** In degrees. */
export function getWorldEuler(node: Node): Vec3 {
  return node.worldRotation.toEuler();
}

/** The colour of the node's sprite, shape or label; null if it has none. */
export function getColor(node: Node): Color | null {
  return lookOf(node)?.color ?? null;
}

export function setColor(node: Node, color: Color): void {
  const look = lookOf(node);
  if (look) look.color = color;
}

/** Lets the node cover the whole screen, also when that is resized. */
export function fullWidget(node: Node): void {
  node.addComponent(FullScreen).align();
}

function lookOf(node: Node): { color: Color | null } | null {
  return node.getComponent(Sprite) ?? node.getComponent(Shape) ?? node.getComponent(Label);
}
