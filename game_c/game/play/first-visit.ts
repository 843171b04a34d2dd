/*
 * Arms a one-time hint that points at the middle of the stage. The stored flag is cleared first,
 * then the hint waits for its event.
 */
import { stage } from "#engine/stage";
import { Fw } from "../../framework";
import { GameEvent } from "../names";
import { GUIDE_PLATE } from "../pieces";

const KEY = "IsFirstGameView";
const RADIUS = 100;

/** The first visit is used up whether or not the menu asks for the guide. */
export function offerGuide(caller: object): void {
  if (Fw.platform.getStorageItem(KEY, "1") !== "1") return;
  Fw.platform.setStorageItem(KEY, "0");
  Fw.once(GameEvent.GuideGameView, caller, pointAtStone);
}

function pointAtStone(): void {
  // The text goes 120 below the centre: on a stage 1334 high, the hand is at y 667 and the text at
  // 787.
  const [x, y] = [stage.width / 2, stage.height / 2];
  Fw.guide.guide([
    {
      name: "buy",
      run: false,
      hitAreaX: x,
      hitAreaY: y,
      hitAreaRadius: RADIUS,
      tipsTxt: "点击选择原石",
      tipsTxtColor: "#ffffff",
      ...GUIDE_PLATE,
      tipsTxtX: x,
      tipsTxtY: y + RADIUS + 20,
      hand: "click",
      handX: x,
      handY: y,
    },
  ]);
}
