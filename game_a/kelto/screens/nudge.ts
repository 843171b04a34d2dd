import type { Point } from "#engine/math";
import { stopTweens, tween } from "#engine/time";
import type { UiObject } from "#engine/ui";

const SECONDS = 0.9;
const UP = { x: 0, y: -22 };
const ASIDE = { x: 9, y: 0 };

/** Separate from the object's own tweens, so that neither stops the other. */
const swings = new WeakMap<UiObject, { share: number }>();

/** Lets an object hop twice, as a hint that the player should use it next. */
export function nudge(object: UiObject, way: Point = UP): void {
  swing(object, way, SECONDS, (share) => Math.abs(Math.sin(2 * Math.PI * share)) * (1 - share / 2));
}

/** Lets an object shake its head: it can't be used yet. */
export function refuse(object: UiObject): void {
  swing(object, ASIDE, SECONDS / 2, (share) => Math.sin(6 * Math.PI * share) * (1 - share));
}

function swing(object: UiObject, way: Point, seconds: number, reachAt: (share: number) => number): void {
  const state = swings.get(object) ?? { share: 0 };
  swings.set(object, state);
  const onUpdate = () => {
    const reach = reachAt(state.share);
    if (object.isValid) Object.assign(object, { shiftX: way.x * reach, shiftY: way.y * reach });
  };
  stopTweens(state);
  tween(state).set({ share: 0 }).to(seconds, { share: 1 }, { onUpdate }).start();
}
