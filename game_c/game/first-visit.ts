import type { Point } from "#engine/math";
import { Fw } from "../framework";
import type { GameEvent } from "./names";
import { GUIDE_PLATE } from "./pieces";

/** Only on a screen's first visit does it wait for its guide. That visit is used up whether or not the call comes. */
export function onFirstVisit(key: string, call: GameEvent, screen: object, guide: () => void): void {
  if (Fw.platform.getStorageItem(key, "1") !== "1") return;
  Fw.platform.setStorageItem(key, "0");
  Fw.once(call, screen, guide);
}

/** A guide of one step: nothing can be tapped but this circle. */
export function pointAt({ x, y }: Point, radius: number, words: string, wordsAt: Point): void {
  Fw.guide.guide([
    {
      name: "buy",
      run: false,
      hitAreaX: x,
      hitAreaY: y,
      hitAreaRadius: radius,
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
