// @unseen: these texts are for the log.
import { logFailure } from "./answer-of";
import type { HostWithInterstitials, HostWithTexts, InterstitialAd } from "./mini-game-api";
import type { RewardedVideo } from "./rewarded-video";
import { VideoAds } from "./video-ads";

/** Ads of most hosts: one ad object for all rewarded videos, and interstitials. */
export abstract class HostAds<Api extends HostWithTexts & HostWithInterstitials> extends VideoAds<Api> {
  /** Used for all videos, even if a later one draws another ad unit. */
  protected video?: RewardedVideo;
  #interstitial?: InterstitialAd;

  protected abstract makeVideo(adUnitId: string): RewardedVideo;

  override async playVideo(isWanted: () => boolean): Promise<void> {
    await this.playReusedVideo(isWanted);
  }

  override showInterstitialAd(): void {
    console.log("showInterstitialAd");
    this.#interstitial ??= this.#createInterstitial();
    if (this.#interstitial) logFailure("插页加载失败", present(this.#interstitial));
    else console.log("IDE内不支持创建InterstitialAd");
  }

  /** Resolves to the ad unit when the host shows the video. */
  protected async playReusedVideo(
    isWanted: () => boolean,
    { loadsEach = false, needsUnit = true } = {},
  ): Promise<string> {
    const adUnitId = this.drawVideoUnit();
    console.log("showRewardVideoAd", adUnitId);
    if (!adUnitId && needsUnit) throw new Error("There is no ad unit for videos");
    this.video ??= this.makeVideo(adUnitId);
    await this.show(this.video, isWanted, loadsEach);
    return adUnitId;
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

/** Old hosts return nothing instead of promises. */
async function present(ad: InterstitialAd): Promise<void> {
  await ad.load();
  await ad.show();
}
