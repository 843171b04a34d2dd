import { part } from "#engine/layout";
import { Script, type StageImage } from "#engine/stage";
import { pick } from "#engine/time";
import { GlobalData, NO_TRIAL, VideoType } from "../global";
import { TtAdapter } from "../hosts/douyin";
import { level } from "./level-ui";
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
  videoOffer,
} from "./pieces";
import { lockedOrdinarySkins, skinPicture } from "./skins";

/** Offers a locked skin for one swing, before a level starts. */
export class shiyong extends Script {
  static instance: shiyong;

  shiyongid = -1;
  havevideo = true;

  override onBuilt(): void {
    shiyong.instance = this;
    onTap(this.owner.at("bg/vedio"), () => GlobalData.watchVideo(VideoType.shiyong));
    onTap(this.owner.at("bg/close"), () => this.#leave(true));
  }

  /** Nothing is offered while the player still has a trial skin, since a second one would replace it. */
  init(): void {
    const locked = lockedOrdinarySkins();
    const mayOffer = this.havevideo && level.ui.shiyonogid === NO_TRIAL;
    if (!mayOffer || locked.length === 0) {
      this.#leave(!mayOffer);
      return;
    }
    this.shiyongid = pick(locked);
    this.owner.at<StageImage>("bg/skin/icon").skin = skinPicture(this.shiyongid);
    level.ui.open("_shiyong");
  }

  novideo(): void {
    this.havevideo = false;
    hideUnavailableOffer(this.owner.at("bg/vedio"), this.owner.at("bg/close"));
  }

  vediocallback(): void {
    level.ui.shiyonogid = this.shiyongid;
    GlobalData.playEffect("reward");
    this.#leave(true);
  }

  /** Starts the level and the recording that can be shared at its end. */
  #leave(canshowbanner: boolean): void {
    level.ui.close("_shiyong");
    GlobalData.hidebanner();
    GlobalData.canshowbanner = canshowbanner;
    TtAdapter.GameRecorder_Start();
  }
}

export const trialPopUp = () =>
  popUp(
    "_shiyong",
    [part(shiyong)],
    [
      prize("skin", "sky", [floating("icon", null, 460)], 770),
      ribbon("皮肤试用", { y: CARD_TOP }),
      videoOffer("vedio", 1130, "免费试用", { parts: [rises(140)] }),
      alternativeButton("close", 1300, "不用了", { parts: [rises(200)] }),
    ],
  );
