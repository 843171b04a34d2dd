import type { Node } from "#engine/node";
import { type Effect, group, Particles, type Triple } from "#engine/space";
import { type Easing, ease, type TweenValues, tween } from "#engine/time";

/** Done on arrival; never, if the target is destroyed on its way. */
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

/** Game time that ends with its node. */
export const pause = (node: Node, milliseconds: number): Promise<void> => move(node, {}, milliseconds);

export async function moveAway(node: Node, values: TweenValues<Node>, milliseconds: number): Promise<void> {
  await move(node, values, milliseconds);
  node.destroy();
}

/** Throws some of an effect from a point of `parent`, once. */
export function scatter(parent: Node, effect: Effect, count: number, at: Triple): void {
  const emitter = parent.addChild(group("scatter", [], { at }));
  emitter.addComponent(Particles, { effect }).emit(count);
  emitter.destroy();
}

export function popUp(node: Node): void {
  node.setScale(0.3, 0.3, 0.3);
  move(node, { scaleX: 1, scaleY: 1, scaleZ: 1 }, 320, ease.backOut);
}
