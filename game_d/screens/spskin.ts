import { box, middle, part, picture } from "#engine/layout";
import { bump, Script, type StageImage, timer } from "#engine/stage";
import { random } from "#engine/time";
import { GlobalData, VideoType } from "../global";
import { getview } from "./getview";
import { level } from "./level-ui";
import { luckbox } from "./luckbox";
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
import { FIRST_SPECIAL_SKIN, lockedSpecialSkins, skinPicture } from "./skins";

const VIDEOS_NEEDED = 3;
const [WATCHED, UNWATCHED] = [1, 2].map((picture) => `texturl/spskin/${picture}.png`);
/** Milliseconds for which the new mark is seen after a video. */
const RECEIPT = 900;

/** Offers a special skin after a level, which costs three videos. */
export class spskin extends Script {
  static instance: spskin;

  /** From 0 to 2. */
  spskinid = 0;
  #isLeaving = false;

  override onBuilt(): void {
    spskin.instance = this;
    const isLeaving = () => this.#isLeaving;
    onTap(this.owner.at("bg/vedio"), () => GlobalData.watchVideo(VideoType.spskin), isLeaving);
    onTap(this.owner.at("bg/close"), () => this.#decline(), isLeaving);
  }

  override onEnable(): void {
    this.#isLeaving = false;
    const locked = lockedSpecialSkins();
    if (locked.length === 0) return;
    const id = locked.reduce((chosen, later) => (random() < 0.5 ? later : chosen));
    this.spskinid = id - FIRST_SPECIAL_SKIN;
    this.owner.at<StageImage>("bg/skin/icon").skin = skinPicture(id);
    const watched = GlobalData.data.spskins[this.spskinid];
    for (const [index, pip] of (this.owner.at("bg/times").children as StageImage[]).entries())
      pip.skin = index < watched ? WATCHED : UNWATCHED;
  }

  novideo(): void {
    hideUnavailableOffer(this.owner.at("bg/vedio"), this.owner.at("bg/close"));
  }

  vediocallback(): void {
    const watched = ++GlobalData.data.spskins[this.spskinid];
    GlobalData.savedata();
    if (watched >= VIDEOS_NEEDED) {
      level.ui.close("_spskin");
      getview.instance.present(FIRST_SPECIAL_SKIN + this.spskinid);
      return;
    }
    this.#isLeaving = true;
    const pip = this.owner.at("bg/times").children[watched - 1] as StageImage;
    pip.skin = WATCHED;
    bump(pip, 1.6);
    GlobalData.playEffect("missionDone");
    timer.after(RECEIPT, this, () => level.ui.close("_spskin"));
  }

  #decline(): void {
    level.ui.close("_spskin");
    if (!GlobalData.checkvideotime()) return;
    luckbox.instance.init();
    level.ui.open("_luckbox");
  }
}

const pip = (index: number) => picture("pip", UNWATCHED, middle((index - 1) * 112, 0));

export const specialSkinPopUp = () =>
  popUp(
    "_spskin",
    [part(spskin)],
    [
      prize("skin", "pink", [floating("icon", null, 420)], 710),
      ribbon("特殊皮肤", { y: CARD_TOP }),
      box("times", { x: 375, y: 984, parts: [rises(100)] }, [0, 1, 2].map(pip)),
      videoOffer("vedio", 1130, "解锁", { parts: [rises(140)] }),
      alternativeButton("close", 1300, "不用了", { parts: [rises(200)] }),
    ],
  );
