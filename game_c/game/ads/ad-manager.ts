import { music } from "#engine/sound";
import { Fw } from "../../framework";
import { adService } from "./ad-service";

export interface VideoOptions {
  name?: string;
  success?: () => unknown;
  /** It was closed early. */
  fail?: () => unknown;
  /** After either, and after an error. */
  complete?: () => unknown;
}

/** The game's way to videos and banners. */
export class AdManager {
  static readonly I = new AdManager();

  /** In a browser, the reward comes at once. */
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
