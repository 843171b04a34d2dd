import { box, middle, part, picture } from "#engine/layout";
import { Script, type StageImage, type StageLabel } from "#engine/stage";
import { GlobalData, VideoType } from "../global";
import { ShareOrigin } from "../hosts/douyin";
import { oppo } from "../hosts/oppo";
import {
  advanceLevel,
  alternativeButtons,
  completion,
  goHome,
  SHARE_GOLD,
  scoreRibbon,
  shareRecording,
  startLevel,
  startLevelAtOnce,
} from "./level-end";
import { mission } from "./mission";
import { mygold } from "./mygold";
import { offer, offerWords, onTap, rises, STAGE, shakeHead } from "./pieces";
import { shiyong } from "./shiyong";

const SKIP_PRICE = 500;

/** Shown after a failed level. The player can skip the level for a video or for gold, in turn. */
export class fail extends Script {
  static instance: fail;

  havevideo = true;
  isvedio = false;

  override onBuilt(): void {
    fail.instance = this;
    const { owner } = this;
    onTap(owner.at("retry"), () => {
      startLevel();
      shiyong.instance.init();
    });
    onTap(owner.at("back"), goHome);
    onTap(owner.at("skip"), () => this.#skip());
    onTap(owner.at("share"), () => shareRecording(ShareOrigin.fail, owner.at("share")));
  }

  init(score: number): void {
    this.owner.at<StageLabel>("title/score").text = completion(score);
    this.#setPrice(this.havevideo && !this.isvedio);
  }

  novideo(): void {
    this.havevideo = false;
    this.#setPrice(false);
  }

  skipcallback(): void {
    advanceLevel();
    mission.instance.updatamission("skip");
    startLevelAtOnce();
  }

  lpcallback(): void {
    mygold.instance.addgold(SHARE_GOLD);
    this.owner.at("share").visible = false;
  }

  #setPrice(isVideo: boolean): void {
    this.isvedio = isVideo;
    this.owner.at<StageImage>("skip/row/mark").skin = `texturl/finish/${isVideo ? "vedio" : "gold"}skip.png`;
    this.owner.at<StageLabel>("skip/row/words").text = isVideo ? "跳过" : `${SKIP_PRICE}  跳过`;
  }

  #skip(): void {
    if (this.isvedio) GlobalData.watchVideo(VideoType.fail);
    else if (GlobalData.data.mygoldnum < SKIP_PRICE) this.#offerGold();
    else {
      mygold.instance.castgold(SKIP_PRICE);
      this.skipcallback();
    }
  }

  #offerGold(): void {
    shakeHead(this.owner.at("skip"));
    oppo()?.showModal?.({
      title: "提示",
      content: "是否观看视频获取300金币?",
      success: ({ confirm }) => confirm && GlobalData.watchVideo(VideoType.mygold),
    });
  }
}

export const failHalf = () =>
  box("fail", { ...STAGE, hidden: true, parts: [part(fail)] }, [
    scoreRibbon("lost"),
    offer("skip", 1165, [picture("mark", "texturl/finish/vedioskip.png", middle(0, 0)), offerWords("跳过")], {
      breath: 0.001,
      parts: [rises(160)],
    }),
    alternativeButtons("retry", "重玩"),
  ]);
