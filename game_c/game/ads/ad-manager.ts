import { music } from "#engine/sound";
import { Fw } from "../../framework";
import { adService } from "./ad-service";

export interface VideoOptions {
  name?: string;
  success?: () => unknown;
  /** Called if the video was closed early. */
  fail?: () => unknown;
  /** Called after `success` or `fail`, and after an error. */
  complete?: () => unknown;
}

/** Shows videos and banners. */
export class AdManager {
  static readonly I = new AdManager();

  /** In a browser the reward is granted at once. */
  showRewardedVideoAd({ name = "FreeCoin", success, fail, complete }: VideoOptions = {}): void {
    const end = (outcome?: (error?: string) => unknown) => (error?: string) => {
      outcome?.(error);
      complete?.();
      music.resume();
    };
    if (!Fw.platform.isHosted) {
      end(success)();
      return;
    }
    music.pause();
    adService.showVideo({
      watched: end(success),
      closedEarly: end(() => {
        fail?.();
        if (name !== "BtnStart") Fw.platform.msg("播完视频广告方可获得奖励！");
      }),
      failed: end((error) => console.log("err", error)),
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
    adService.hideCustomAds();
    adService.showCustomAds();
  }

  hideCustomAd(): void {
    adService.hideCustomAds();
  }
}
