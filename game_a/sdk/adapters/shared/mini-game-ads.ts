// @unseen: the host draws these texts.
import { random } from "#engine/time";
import { AdBase } from "../../host/ad-base";
import type { AdsApi, InterstitialAd, VideoAd } from "./mini-game-api";

/** Rewarded videos and interstitials, which all mini-game hosts show alike. */
export abstract class MiniGameAds<Api extends AdsApi> extends AdBase {
  #interstitial?: InterstitialAd;
  #video?: VideoAd;
  /** Removes the last video's listeners. They stay until the next one, as a host may tell of an error late. */
  #detach?: () => void;

  constructor(readonly base: Api) {
    super();
  }

  override showInterstitialAd(): void {
    this.#interstitial ??= this.#createInterstitial();
    const ad = this.#interstitial;
    if (!ad) console.log("IDE内不支持创建InterstitialAd");
    ad?.load()
      .then(() => ad.show())
      .catch((error) => console.error("插页加载失败", error));
  }

  /** Empty when none is configured. */
  protected drawVideoUnit(): string {
    const units = this.config.rewardvideoId;
    this.rewardIndex = Math.floor(random() * units.length);
    return units[this.rewardIndex] ?? "";
  }

  /** One ad object plays all videos, also when another unit is drawn later. Some hosts load the later ones themselves. */
  protected async playReusedVideo(loadsEach: boolean, onShown?: (adUnitId: string) => void): Promise<boolean> {
    const adUnitId = this.drawVideoUnit();
    if (!adUnitId) return false;
    const loads = loadsEach || !this.#video;
    this.#video ??= this.base.createRewardedVideoAd({ adUnitId });
    const ad = this.#video;
    return this.playVideo(ad, async () => {
      if (loads) await ad.load();
      await ad.show();
      onShown?.(adUnitId);
    });
  }

  /** Returns whether the video was watched to its end. `start` loads and shows it. */
  protected playVideo(ad: VideoAd, start: () => Promise<unknown>): Promise<boolean> {
    this.#detach?.();
    return new Promise((answer) => {
      const end = (isEarned: boolean) => {
        this.hideVideoLoading();
        answer(isEarned);
      };
      const onLoad = () => this.hideVideoLoading();
      const onClose = (result?: { isEnded?: boolean }) => end(result?.isEnded === true);
      const onError = (error: unknown) => {
        console.error("视频广告加载失败", error);
        this.tellFailure("视频加载失败,请稍后重试");
        end(false);
      };
      ad.onLoad(onLoad);
      ad.onError(onError);
      ad.onClose(onClose);
      this.#detach = () => {
        ad.offLoad(onLoad);
        ad.offError(onError);
        ad.offClose(onClose);
      };
      this.showVideoLoading("视频加载中...");
      start().then(
        () => this.hideVideoLoading(),
        () => end(false),
      );
    });
  }

  protected tellFailure(title: string): void {
    this.base.showToast({ title });
  }

  protected showVideoLoading(title: string): void {
    this.base.showLoading({ title });
  }

  protected hideVideoLoading(): void {
    this.base.hideLoading();
  }

  #createInterstitial(): InterstitialAd | undefined {
    const ad = this.base.createInterstitialAd?.({ adUnitId: this.config.initerstitialAdId });
    ad?.onError((error) => console.error("插页加载失败", error));
    ad?.onClose(() => {
      ad.destroy();
      this.#interstitial = undefined;
    });
    return ad;
  }
}
