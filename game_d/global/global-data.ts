import { douyin, TtAdapter } from "../hosts/douyin";
import { type OppoVideo, oppo } from "../hosts/oppo";
import { SETTINGS } from "../settings";
import { Ads } from "./ads";
import { Sound } from "./device";
import { news, VideoType } from "./events";

export const NO_VIDEO = "暂时没有可播放的广告，请稍后再试。";

/** Rewarded videos, on top of the saves, the device and the ads. */
export class Services extends Ads {
  /** Videos left in this run. */
  videotimes = 0;
  videotype: number = VideoType.none;
  vedio: OppoVideo | null = null;
  /** The purpose of the video that plays, which no later request can change. */
  #playing: number | null = null;

  /** At the start of the level scene. */
  init(): void {
    this.loadinserttime();
    if (!this.checkvideotime()) this.hidevideoUI();
    this.canshowbanner = false;
  }

  checkvideotime(): boolean {
    return this.videotimes > 0;
  }

  hidevideoUI(): void {
    news.emit("videos-gone");
  }

  watchVideo(videotype: number): void {
    this.videotype = videotype;
    this.showVideoAds();
  }

  /** Without a host, the video counts as watched at once. */
  showVideoAds(): void {
    if (this.#playing !== null) {
      this.videotype = this.#playing;
      return;
    }
    this.#playing = this.videotype;
    if (!this.checkvideotime()) this.#failVideo();
    else if (oppo()) this.#showOnOppo();
    else if (douyin()) this.#showOnDouyin();
    else this.vediocallback();
  }

  /** The one way in which a video pays. */
  vediocallback(): void {
    const videotype = this.#playing ?? this.videotype;
    this.#endVideo();
    this.videotimes--;
    news.emit("video-watched", videotype);
    if (!this.checkvideotime()) this.hidevideoUI();
  }

  createVideoAds(): void {
    const ad = oppo()?.createRewardedVideoAd?.({ posId: SETTINGS.videoAdId });
    if (!ad) return;
    this.vedio = ad;
    ad.onError(({ errMsg, errCode }) => {
      console.log("b加载视频广告失败");
      console.log("c加载失败", errMsg, errCode);
      this.#failVideo();
    });
    ad.onClose(({ isEnded }) => {
      if (!isEnded) oppo()?.showToast?.({ title: "需要观看完整视频才能获得奖励" });
      else if (this.#playing !== null) this.vediocallback();
      this.#endVideo();
      this.soundManage(Sound.music);
      loadVideo(ad);
    });
    loadVideo(ad);
  }

  #showOnOppo(): void {
    const { vedio } = this;
    if (!vedio) {
      this.#failVideo();
      return;
    }
    vedio.show()?.catch(() => {
      this.#failVideo();
      loadVideo(vedio);
    });
  }

  #showOnDouyin(): void {
    const watched = () => this.vediocallback();
    if (TtAdapter.showVideoAd(watched, () => this.#endVideo())) return;
    this.#failVideo();
    TtAdapter.createRewardAd(SETTINGS.douyinVideoAdId);
  }

  #failVideo(): void {
    if (this.#playing !== null) this.showToast(NO_VIDEO);
    this.#endVideo();
  }

  #endVideo(): void {
    this.#playing = null;
    this.videotype = VideoType.none;
  }
}

function loadVideo(ad: OppoVideo): void {
  ad.load()?.then(
    () => console.log("激励视频加载成功"),
    (error) => console.log(error?.errMsg),
  );
}

export const GlobalData = new Services();
TtAdapter.mayVibrate = () => Boolean(GlobalData.data.vibrate);
