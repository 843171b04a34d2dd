/*
 * Connects the game's requests for ads to adService and the engine's video handling. A reward
 * request goes to videos, which calls back with the result, while calls for banners, interstitials
 * and custom ads are passed straight on.
 */
import { videos } from "#engine/videos";
import { Fw } from "../../framework";
import { adService } from "./ad-service";

export interface VideoOptions {
  /** Grants the reward. */
  success: () => unknown;
}

const MISSED = { closed: "播完视频广告方可获得奖励！", failed: "暂时没有可播放的广告，请稍后再试。" };

videos.tellMissed = (why) => Fw.platform.msg(MISSED[why]);

/** Shows videos and banners. */
export class AdManager {
  static readonly I = new AdManager();

  /** Without videos, for example in a browser, the reward is granted at once. */
  showRewardedVideoAd({ success }: VideoOptions): void {
    videos.request({
      play: adService.hasVideos ? (isWanted) => adService.showVideo(isWanted) : undefined,
      // Any result other than watched grants nothing here.
      onEnd: (result) => result === "watched" && success(),
      payLate: success,
    });
  }

  showInterstitialAd(): void {
    adService.showInterstitial();
  }

  get showBannerStatus(): boolean {
    return adService.bannerStatus;
  }

  showBannerAd(): void {
    adService.showBanner();
  }

  hideBannerAd(): void {
    adService.hideBanner();
  }

  showCustomAd(): void {
    // showCustomAds skips slots that already have an entry, so the old ads must be removed to get
    // new ones.
    adService.hideCustomAds();
    adService.showCustomAds();
  }

  hideCustomAd(): void {
    adService.hideCustomAds();
  }
}
