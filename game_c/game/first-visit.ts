import type { Point } from "#engine/math";
import { Fw } from "../framework";
import type { GameEvent } from "./names";
import { GUIDE_PLATE } from "./pieces";

/**
 * Shows a guide when `call` is emitted, but only on the first visit of a screen. That visit counts even if the event
 * never comes.
 */
export function onFirstVisit(key: string, call: GameEvent, screen: object, guide: () => void): void {
  if (Fw.platform.getStorageItem(key, "1") !== "1") return;
  Fw.platform.setStorageItem(key, "0");
  Fw.once(call, screen, guide);
}

/** A guide with one step, in which only this circle can be tapped. With `mask`, everything else is dark. */
export function pointAt({ x, y }: Point, radius: number, words: string, wordsAt: Point, mask = false): void {
  Fw.guide.guide([
    {
      name: "buy",
      run: false,
      hitAreaX: x,
      hitAreaY: y,
      hitAreaRadius: radius,
      mask,
      tipsTxt: words,
      ...GUIDE_PLATE,
      tipsTxtX: wordsAt.x,
      tipsTxtY: wordsAt.y,
      hand: "click",
      handX: x,
      handY: y,
    },
  ]);
}
