import type { Point } from "#engine/math";
import { ease, stopTweens, tween } from "#engine/time";
import type { UiObject } from "#engine/ui";
import { playVoice } from "../audio";
import { LivingStone } from "../look";
import type { StoneSlot } from "./stone-slot";

// Both name all that any move changes: a quick finger cuts one move short with the next.
const CARRIED = { scaleX: 1.07, scaleY: 1.07, shiftX: 0, shiftY: -14, alpha: 1 };
const LYING = { scaleX: 1, scaleY: 1, shiftX: 0, shiftY: 0, alpha: 1 };
const RISE = 0.12;
const FALL = 0.08;

/** The stone leaves its shadow behind. */
export function pickUp(body: UiObject): void {
  stopTweens(body);
  tween(body).to(RISE, CARRIED, { easing: ease.sineOut }).start();
  lift(body, 1, RISE);
}

/** It falls, and hardly bounces: it is heavy. */
export function putDown(body: UiObject): void {
  stopTweens(body);
  tween(body)
    .to(FALL, { scaleX: 0.985, scaleY: 0.975, shiftY: 3 }, { easing: ease.quadIn })
    .to(0.12, LYING, { easing: ease.sineOut })
    .start();
  lift(body, 0, FALL);
}

/** Only its shadow: from 0, lying, to 1, carried. */
export function lift(body: UiObject, to: number, seconds: number): void {
  const look = body.node.getComponentInChildren(LivingStone);
  if (!look) return;
  stopTweens(look);
  tween(look).to(seconds, { lift: to }).start();
}

/** As a page opens, its stones are put down one after the other. */
export function layDown({ gcom }: { gcom: UiObject }, place: number): void {
  stopTweens(gcom);
  Object.assign(gcom, { scaleX: 1.18, scaleY: 1.18, shiftY: -46, alpha: 0 });
  lift(gcom, 1, 0);
  tween(gcom)
    .delay(place * 0.05)
    .to(0.09, CARRIED, { easing: ease.quadIn })
    .call(() => putDown(gcom))
    .call(() => place < 5 && playVoice("fangxia", { volume: 0.35, speed: 1.1 - 0.06 * place }))
    .start();
}

/** It is lifted and taken to a point of its parent, where the slot ends. */
export function carryOff(slot: StoneSlot, to: Point): void {
  const { gcom } = slot;
  const end = { x: to.x - gcom.width / 2, y: to.y - gcom.height / 2, scaleX: 0.3, scaleY: 0.3 };
  gcom.touchable = false;
  gcom.parent?.addChild(gcom);
  stopTweens(gcom);
  lift(gcom, 1, RISE);
  tween(gcom)
    .to(RISE, { scaleX: 1.16, scaleY: 1.16, shiftY: -30, alpha: 1 }, { easing: ease.sineOut })
    .to(0.26, end, { easing: ease.quadIn })
    .call(() => slot.dispose())
    .start();
}
