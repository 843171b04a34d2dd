/*
 * Builds the lucky box pop-up, which trades a video for a hidden amount of gold. init() draws the
 * amount before the player decides, and the video's callback hands that same amount to the onemore
 * pop-up. Calling init() again in between would change the prize.
 */
import { part } from "#engine/layout";
import { Script, type StageNode } from "#engine/stage";
import { drawBelow, GlobalData, VideoType } from "../global";
import { level } from "./level-ui";
import { mission } from "./mission";
import { onemore } from "./onemore";
import {
  alternativeButton,
  CARD_TOP,
  floating,
  hideUnavailableOffer,
  onTap,
  popUp,
  prize,
  ribbon,
  rises,
  tickBox,
  videoOffer,
  words,
} from "./pieces";

const AMOUNTS = [500, 1000, 1500];

/** Offers an unknown amount of gold for a video. */
export class luckbox extends Script {
  static instance: luckbox;

  goldnum = AMOUNTS[0];
  /** The tick of a checkbox that has no effect. */
  #point!: StageNode;

  override onBuilt(): void {
    luckbox.instance = this;
    const bg = this.owner.at("bg");
    this.#point = bg.at("get/row/box/point");
    onTap(bg.at("click"), () => GlobalData.watchVideo(VideoType.luckbox));
    onTap(bg.at("close"), () => level.ui.close("_luckbox"));
    onTap(bg.at("get"), () => {
      this.#point.visible = !this.#point.visible;
    });
  }

  init(): void {
    // Clears the tick left from the last time.
    this.#point.visible = false;
    // The draw yields an index into AMOUNTS; its two limits separate the three amounts.
    this.goldnum = AMOUNTS[drawBelow([0.7, 0.95])];
  }

  /**
   * Passes the video button and the refusal button to the shared helper for offers without a
   * video.
   */
  novideo(): void {
    hideUnavailableOffer(this.owner.at("bg/click"), this.owner.at("bg/close"));
  }

  /**
   * Counts the opened box for the daily mission, then closes this pop-up before the next offer
   * appears.
   */
  vediocallback(): void {
    GlobalData.playEffect("chestUnlocks");
    mission.instance.updatamission("box");
    level.ui.close("_luckbox");
    onemore.instance.offer(this.goldnum);
  }
}

export const luckBoxPopUp = () =>
  popUp(
    "_luckbox",
    [part(luckbox)],
    [
      prize("box", "violet", [floating("chest", "prizes/chest.png", 440)]),
      ribbon("幸运宝箱", { y: CARD_TOP }),
      tickBox("get", "point", 990, [words("words", "祝我好运", "deep", 38)], rises(100)),
      videoOffer("click", 1130, "打开宝箱", { parts: [rises(140)] }),
      alternativeButton("close", 1300, "不用了", { parts: [rises(200)] }),
    ],
  );
