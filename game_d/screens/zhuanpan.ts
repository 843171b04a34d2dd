/*
 * Draws a prize, turns the wheel to it and passes the gold to the `_onemore` pop-up. The free key
 * and `vediocallback` both start a spin through `panani`, which settles the result at once; the
 * animation merely ends at it. `isrolling` stays true while the wheel turns, and the keys are
 * dimmed for that time. When the tween completes, `#present` lets the wheel rest briefly and then
 * moves on to the reward.
 */
import { box, middle, part, picture } from "#engine/layout";
import { bump, Script, timer, tweenTo } from "#engine/stage";
import { ease, stopTweens } from "#engine/time";
import { drawBelow, GlobalData, VideoType } from "../global";
import { level } from "./level-ui";
import { mission } from "./mission";
import { onemore } from "./onemore";
import { closeKey, offer, offerWords, onTap, popUp, rises, springs, videoOffer, words } from "./pieces";

export const WheelRewards = [100, 200, 300, 500, 800, 1000, 2000, 3000];
/**
 * Running totals: the first reward has a chance of 0.3, the second 0.57 - 0.3 = 0.27. Seven
 * entries serve eight rewards, as the remaining 0.025 above 0.975 goes to the last.
 */
const CHANCES_SO_FAR = [0.3, 0.57, 0.73, 0.83, 0.9, 0.95, 0.975];
/** Degrees of each field. */
const FIELD = 45;
const SIZE = 700;
/** Milliseconds for which the wheel stays in view after it has stopped. */
const REST = 500;

/** The lucky wheel: one free spin a day, and more for videos. */
export class zhuanpan extends Script {
  static instance: zhuanpan;

  isrolling = false;
  /**
   * Counted over all turns, not from 0 to 7: prize 3 ends at 3735 / 45 = 83.
   */
  #fieldAtPointer = 0;

  override onBuilt(): void {
    zhuanpan.instance = this;
    const atRest = (name: string, act: () => unknown) => onTap(this.owner.at(`bg/${name}`), act, () => this.isrolling);
    atRest("close", () => level.ui.close("_zhuanpan"));
    atRest("vedio", () => GlobalData.watchVideo(VideoType.zhuanpan));
    atRest("free", () => {
      // Must come before `panani`, whose call of `updatabutton` reads the count to choose between
      // the free key and the video key.
      GlobalData.data.freechoujinag--;
      this.panani();
    });
  }

  override onEnable(): void {
    this.updatabutton();
  }

  novideo(): void {
    this.updatabutton();
  }

  vediocallback(): void {
    this.panani();
  }

  updatabutton(): void {
    const bg = this.owner.at("bg");
    const isFree = GlobalData.data.freechoujinag > 0;
    bg.at("free").visible = isFree;
    bg.at("vedio").visible = !isFree && GlobalData.checkvideotime();
    for (const name of ["free", "vedio", "close"]) bg.at(name).alpha = this.isrolling ? 0.35 : 1;
  }

  /** Saves the prize, and counts the spin, before the wheel turns. At 45 * p degrees, prize p is under the pointer. */
  panani(): void {
    this.isrolling = true;
    this.updatabutton();
    const prize = drawBelow(CHANCES_SO_FAR) + 1;
    onemore.instance.init(WheelRewards[prize - 1]);
    mission.instance.updatamission("zhuanpan");
    const pan = this.owner.at("bg/wheel/pan");
    // Drops the full turns of the last spin, 3735 to 135 for example, without a visible change.
    // Otherwise a second spin would start near its target and hardly turn, or not at all for the
    // same prize.
    pan.rotation %= 360;
    tweenTo(pan, { rotation: 3600 + FIELD * prize }, 3000, {
      easing: ease.circInOut,
      onUpdate: () => this.#clickPast(Math.round(pan.rotation / FIELD)),
      onComplete: () => this.#present(),
    });
  }

  #clickPast(field: number): void {
    if (field === this.#fieldAtPointer) return;
    this.#fieldAtPointer = field;
    const pointer = this.owner.at("bg/wheel/pointer");
    // At full speed the pointer can't swing back before the next peg hits it.
    if (pointer.rotation > 9) return;
    GlobalData.playEffect("wheelTick");
    stopTweens(pointer);
    pointer.rotation = 14;
    tweenTo(pointer, { rotation: 0 }, 130);
  }

  #present(): void {
    this.isrolling = false;
    bump(this.owner.at("bg/wheel"), 1.04);
    timer.after(REST, this, () => level.ui.close("_zhuanpan"));
    if (!GlobalData.checkvideotime()) GlobalData.hidevideoUI();
    level.ui.open("_onemore", REST);
  }
}

/**
 * Turned back by as much as the wheel turns for this prize: index 2 lies at -135 degrees, and 3600
 * + 135 brings it upright to the top.
 */
const amount = (gold: number, index: number) =>
  box("field", { x: SIZE / 2, y: SIZE / 2, turn: -FIELD * (index + 1) }, [
    words("gold", String(gold), index === WheelRewards.length - 1 ? "red" : "plain", 46, { y: -0.375 * SIZE }),
  ]);

export const wheelPopUp = () =>
  popUp(
    "_zhuanpan",
    [part(zhuanpan)],
    [
      box("wheel", { x: 375, y: 780, parts: [springs()] }, [
        picture("glow", "ui/glow.png", middle(0, 0, 1200, 1200)),
        picture("pan", "wheel/face.png", middle(0, 0, SIZE, SIZE), WheelRewards.map(amount)),
        picture("pointer", "wheel/hub.png", middle(0, 0)),
      ]),
      closeKey("close", 676, 420),
      offer("free", 1270, [offerWords("免费抽奖")], { w: 480, parts: [rises(100)] }),
      videoOffer("vedio", 1270, "抽奖", { w: 480, breath: 0.001, parts: [rises(100)] }),
    ],
  );
