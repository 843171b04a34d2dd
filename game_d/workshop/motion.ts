import type { Node } from "#engine/node";
import { type Easing, ease, type TweenValues, tween } from "#engine/time";

/** Resolves when the animation ends; never, if the target is destroyed before. */
export function move<Target extends object>(
  target: Target,
  values: TweenValues<Target>,
  milliseconds: number,
  easing?: Easing,
): Promise<void> {
  return new Promise((arrive) =>
    tween(target)
      .to(milliseconds / 1000, values, { easing })
      .call(arrive)
      .start(),
  );
}

/** Waits in game time. Never resolves if the node is destroyed before. */
export const pause = (node: Node, milliseconds: number): Promise<void> => move(node, {}, milliseconds);

export async function moveAway(node: Node, values: TweenValues<Node>, milliseconds: number): Promise<void> {
  await move(node, values, milliseconds);
  node.destroy();
}

export function popUp(node: Node): void {
  node.setScale(0.3, 0.3, 0.3);
  move(node, { scaleX: 1, scaleY: 1, scaleZ: 1 }, 320, ease.backOut);
}
