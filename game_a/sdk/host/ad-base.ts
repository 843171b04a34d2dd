import { clock, loop } from "#engine/time";
import { platform } from "../facades";
import type { AdConfig } from "./config";

/** Shows no ads and grants every reward. A host's ad class replaces the operations that show something. */
export class AdBase {
  /** Which unit of `rewardvideoId` played the last video. */
  rewardIndex = 0;
  /** Seconds to the next automatic interstitial. */
  adTimer = 90;
  declare config: AdConfig;

  init(config: AdConfig): void {
    console.log("ad cfg", config);
    this.config = config;
    if (this.#interstitialPeriod > 0) this.autoShowIniterstitialAdId();
  }

  autoShowIniterstitialAdId(): void {
    clock.every(1000, () => {
      if (--this.adTimer > 0) return;
      this.adTimer = this.#interstitialPeriod;
      this.showInterstitialAd();
    });
  }

  /** What the game calls. Answers whether the reward is earned. */
  async showRewardvideoAdAsync(): Promise<boolean> {
    if (platform.isGM) {
      console.error("GM直接奖励");
      return true;
    }
    platform.beforeVideoAd();
    loop.paused = true;
    try {
      const isEarned = await this.showRewardVideoAd();
      if (isEarned) this.adTimer = this.#interstitialPeriod;
      return isEarned;
    } catch (error) {
      console.error(error);
      return false;
    } finally {
      loop.paused = false;
      platform.afterVideoAd();
    }
  }

  /** The host's own video. */
  async showRewardVideoAd(): Promise<boolean> {
    console.error("直接奖励");
    return true;
  }

  showBannerAd(): void {}
  hideBannerAd(): void {}
  showInterstitialAd(): void {}
  showNativeAd(): void {}
  showSplashAd(): void {}
  showGameboxBanner(): void {}
  hideGameboxBanner(): void {}
  showGamebox(): void {}
  hideGamebox(): void {}

  get #interstitialPeriod(): number {
    return this.config.autoIniterstitialAdTime ?? 0;
  }
}
