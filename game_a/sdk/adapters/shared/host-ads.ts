// @unseen: the host draws these texts.
import { AdBase } from "../../host/ad-base";
import type { HostWithInterstitials, HostWithTexts, InterstitialAd } from "./mini-game-api";
import type { RewardedVideo } from "./rewarded-video";

/** Rewarded videos and interstitials, which most hosts show alike. */
export abstract class HostAds<Api extends HostWithTexts & HostWithInterstitials> extends AdBase {
  /** Plays all videos, also when another unit is drawn later. */
  protected video?: RewardedVideo;
  /** The last video's listeners stay until the next one, as a host may tell of an error late. */
  #stopListening?: () => void;
  #interstitial?: InterstitialAd;

  constructor(readonly base: Api) {
    super();
  }

  protected abstract makeVideo(adUnitId: string): RewardedVideo;

  /** Most hosts load their later videos themselves. */
  override showRewardVideoAd(): Promise<boolean> {
    return this.playReusedVideo();
  }

  override showInterstitialAd(): void {
    console.log("showInterstitialAd");
    this.#interstitial ??= this.#createInterstitial();
    const ad = this.#interstitial;
    if (!ad) console.log("IDE内不支持创建InterstitialAd");
    ad?.load()
      .then(() => ad.show())
      .catch((error) => console.error("插页加载失败", error));
  }

  protected async playReusedVideo({ loadsEach = false, onShown = (_adUnitId: string) => {} } = {}): Promise<boolean> {
    const adUnitId = this.drawVideoUnit();
    if (!adUnitId) return false;
    const isNew = !this.video;
    this.video ??= this.makeVideo(adUnitId);
    const { video } = this;
    return this.playVideo(video, async () => {
      if (isNew || loadsEach) await video.load();
      await video.show();
      onShown(adUnitId);
    });
  }

  /** Returns whether the video was watched to its end. `start` loads and shows it. */
  protected playVideo(video: RewardedVideo, start: () => Promise<unknown>): Promise<boolean> {
    this.#stopListening?.();
    return new Promise((answer) => {
      const end = (isEarned: boolean) => {
        this.hideVideoLoading();
        answer(isEarned);
      };
      this.#stopListening = video.listen({
        onLoad: () => {
          console.log("视频广告加载成功");
          this.hideVideoLoading();
        },
        onError: (error) => {
          console.error("视频广告加载失败", error);
          this.tellFailure("视频加载失败,请稍后重试");
          end(false);
        },
        onClose: (isEarned) => {
          console.log("视频回调", isEarned);
          end(isEarned);
        },
      });
      this.showVideoLoading("视频加载中...");
      start().then(
        () => this.hideVideoLoading(),
        () => end(false),
      );
    });
  }

  protected tellFailure(title: string): void {
    this.base.showToast?.({ title });
  }

  protected showVideoLoading(title: string): void {
    this.base.showLoading?.({ title });
  }

  protected hideVideoLoading(): void {
    this.base.hideLoading?.();
  }

  #createInterstitial(): InterstitialAd | undefined {
    const ad = this.base.createInterstitialAd?.({ adUnitId: this.config.initerstitialAdId });
    ad?.onError((error) => console.error("插页加载失败", error));
    ad?.onClose(() => {
      console.log("插页close");
      ad.destroy();
      this.#interstitial = undefined;
    });
    return ad;
  }
}
