import { part } from "#engine/layout";
import { Script, type StageLabel } from "#engine/stage";
import { GlobalData, VideoType } from "../global";
import { level } from "./level-ui";
import { mygold } from "./mygold";
import {
  alternativeButton,
  CARD_TOP,
  Celebration,
  coinHeap,
  confetti,
  hideUnavailableOffer,
  onTap,
  popUp,
  prize,
  ribbon,
  rises,
  videoOffer,
  words,
} from "./pieces";

/** Shows a reward in gold, which can be doubled by watching a video. */
export class onemore extends Script {
  static instance: onemore;

  goldnum = 0;

  override onBuilt(): void {
    onemore.instance = this;
    onTap(this.owner.at("bg/skip"), () => this.#take(this.goldnum));
    onTap(this.owner.at("bg/vedio"), () => GlobalData.watchVideo(VideoType.onemore));
  }

  /** The gold belongs to the player from now on, even if the page is closed before the panel. */
  init(amount: number): void {
    this.goldnum = amount;
    mygold.instance.holdgold(amount);
    this.owner.at<StageLabel>("bg/gold/num").text = `X${amount}`;
  }

  offer(amount: number): void {
    this.init(amount);
    level.ui.open("_onemore");
  }

  novideo(): void {
    hideUnavailableOffer(this.owner.at("bg/vedio"), this.owner.at("bg/skip"));
  }

  vediocallback(): void {
    mygold.instance.holdgold(this.goldnum);
    this.#take(2 * this.goldnum);
  }

  #take(amount: number): void {
    mygold.instance.takegold(amount);
    level.ui.close("_onemore");
  }
}

export const rewardPopUp = () =>
  popUp(
    "_onemore",
    [part(onemore), part(Celebration)],
    [
      prize("gold", "gold", [coinHeap(480, { y: -20 }), words("num", "X500", "gold", 112, { y: 200 })]),
      ribbon("恭喜获得", { y: CARD_TOP }),
      videoOffer("vedio", 1130, "双倍领取", { parts: [rises(140)] }),
      alternativeButton("skip", 1300, "领取", { parts: [rises(200)] }),
      confetti(),
    ],
    "reward",
  );
