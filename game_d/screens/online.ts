import { part } from "#engine/layout";
import { Script } from "#engine/stage";
import { GlobalData, VideoType } from "../global";
import { level } from "./level-ui";
import { mygold } from "./mygold";
import {
  alternativeButton,
  CARD_TOP,
  coinHeap,
  hideUnavailableOffer,
  onTap,
  popUp,
  prize,
  ribbon,
  rises,
  videoOffer,
  words,
} from "./pieces";

const GOLD = 1000;

/** Offers gold for a video, as long as there are videos left. */
export class online extends Script {
  static instance: online;

  override onBuilt(): void {
    online.instance = this;
    onTap(this.owner.at("bg/vedio"), () => GlobalData.watchVideo(VideoType.online));
    onTap(this.owner.at("bg/close"), () => level.ui.close("_online"));
  }

  novideo(): void {
    hideUnavailableOffer(this.owner.at("bg/vedio"), this.owner.at("bg/close"));
  }

  vediocallback(): void {
    mygold.instance.addgold(GOLD);
    level.ui.close("_online");
  }
}

export const onlinePopUp = () =>
  popUp(
    "_online",
    [part(online)],
    [
      prize("gold", "gold", [coinHeap(480, { y: -20 }), words("num", `+${GOLD}`, "gold", 112, { y: 200 })]),
      ribbon("在线奖励", { y: CARD_TOP }),
      videoOffer("vedio", 1130, "领取", { parts: [rises(140)] }),
      alternativeButton("close", 1300, "不用了", { parts: [rises(200)] }),
    ],
  );
