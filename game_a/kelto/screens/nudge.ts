import type { Point } from "#engine/math";
import { stopTweens, tween } from "#engine/time";
import type { UiObject } from "#engine/ui";

const SECONDS = 0.9;
const UP = { x: 0, y: -22 };

/** Separate from the object's own tweens, so that neither stops the other. */
const swings = new WeakMap<UiObject, { share: number }>();

/** Lets an object hop twice, as a hint that the player should use it next. */
export function nudge(object: UiObject, way: Point = UP): void {
  const swing = swings.get(object) ?? { share: 0 };
  swings.set(object, swing);
  const onUpdate = () => {
    const reach = Math.abs(Math.sin(2 * Math.PI * swing.share)) * (1 - swing.share / 2);
    if (object.isValid) Object.assign(object, { shiftX: way.x * reach, shiftY: way.y * reach });
  };
  stopTweens(swing);
  tween(swing).set({ share: 0 }).to(SECONDS, { share: 1 }, { onUpdate }).start();
}
