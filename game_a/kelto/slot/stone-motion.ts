import type { Point } from "#engine/math";
import { ease, stopTweens, tween } from "#engine/time";
import type { UiObject } from "#engine/ui";
import { playVoice } from "../audio";
import { LivingStone } from "../look";
import type { StoneSlot } from "./stone-slot";

// Both list every property that any of these animations changes, since each animation may interrupt another.
const CARRIED = { scaleX: 1.07, scaleY: 1.07, shiftX: 0, shiftY: -14, alpha: 1 };
const LYING = { scaleX: 1, scaleY: 1, shiftX: 0, shiftY: 0, alpha: 1 };
const RISE = 0.12;
const FALL = 0.08;

/** Raises the stone, while its shadow stays on the ground. */
export function pickUp(body: UiObject): void {
  stopTweens(body);
  tween(body).to(RISE, CARRIED, { easing: ease.sineOut }).start();
  animateShadow(body, 1, RISE);
}

/** Lets the stone drop with almost no bounce, so that it seems heavy. */
export function putDown(body: UiObject): void {
  stopTweens(body);
  tween(body)
    .to(FALL, { scaleX: 0.985, scaleY: 0.975, shiftY: 3 }, { easing: ease.quadIn })
    .to(0.12, LYING, { easing: ease.sineOut })
    .start();
  animateShadow(body, 0, FALL);
}

/** Animates only the shadow, from 0 (lying) to 1 (carried). */
export function animateShadow(body: UiObject, to: number, seconds: number): void {
  const look = body.node.getComponentInChildren(LivingStone);
  if (!look) return;
  stopTweens(look);
  tween(look).to(seconds, { lift: to }).start();
}

/** Drops a stone into place when a page opens. `place` is its index: stones land one after the other. */
export function dropIn({ gcom }: { gcom: UiObject }, place: number): void {
  stopTweens(gcom);
  Object.assign(gcom, { scaleX: 1.18, scaleY: 1.18, shiftY: -46, alpha: 0 });
  animateShadow(gcom, 1, 0);
  tween(gcom)
    .delay(place * 0.05)
    .to(0.09, CARRIED, { easing: ease.quadIn })
    .call(() => putDown(gcom))
    .call(() => place < 5 && playVoice("fangxia", { volume: 0.35, speed: 1.1 - 0.06 * place }))
    .start();
}

/** Moves a stone to a point in its parent's space, then destroys its slot. */
export function flyAway(slot: StoneSlot, to: Point): void {
  const { gcom } = slot;
  const end = { x: to.x - gcom.width / 2, y: to.y - gcom.height / 2, scaleX: 0.3, scaleY: 0.3 };
  gcom.touchable = false;
  gcom.parent?.addChild(gcom);
  stopTweens(gcom);
  animateShadow(gcom, 1, RISE);
  tween(gcom)
    .to(RISE, { scaleX: 1.16, scaleY: 1.16, shiftY: -30, alpha: 1 }, { easing: ease.sineOut })
    .to(0.26, end, { easing: ease.quadIn })
    .call(() => slot.dispose())
    .start();
}
