import { part } from "#engine/layout";
import { Script, type StageLabel } from "#engine/stage";
import { GlobalData, VideoType } from "../global";
import { level } from "./level-ui";
import { mygold } from "./mygold";
import {
  Celebration,
  coinHeap,
  confetti,
  dropOffer,
  onTap,
  popUp,
  prize,
  ribbon,
  rises,
  videoOffer,
  wayOn,
  words,
} from "./pieces";

/** The reward pop-up: gold to take, or to double by a video. */
export class onemore extends Script {
  static instance: onemore;

  goldnum = 0;

  override onBuilt(): void {
    onemore.instance = this;
    onTap(this.owner.at("bg/skip"), () => this.#pay(this.goldnum));
    onTap(this.owner.at("bg/vedio"), () => GlobalData.watchVideo(VideoType.onemore));
  }

  init(amount: number): void {
    this.goldnum = amount;
    this.owner.at<StageLabel>("bg/gold/num").text = `X${amount}`;
  }

  offer(amount: number): void {
    this.init(amount);
    level.ui.open("_onemore");
  }

  novideo(): void {
    dropOffer(this.owner.at("bg/vedio"), this.owner.at("bg/skip"));
  }

  vediocallback(): void {
    this.#pay(2 * this.goldnum);
  }

  #pay(amount: number): void {
    mygold.instance.addgold(amount);
    level.ui.close("_onemore");
  }
}

export const rewardPopUp = () =>
  popUp(
    "_onemore",
    [part(onemore), part(Celebration)],
    [
      prize("gold", [coinHeap(640, { y: -50 }), words("num", "X500", "gold", 124, { y: 220 })]),
      ribbon("恭喜获得"),
      videoOffer("vedio", 1130, "双倍领取", { parts: [rises(140)] }),
      wayOn("skip", 1300, "领取", { parts: [rises(200)] }),
      confetti(),
    ],
    "reward",
  );
