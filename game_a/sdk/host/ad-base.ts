import { clock, random } from "#engine/time";
import { platform } from "../facades";
import type { AdConfig } from "./config";
import { pauses } from "./pauses";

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

  /** What the game calls. Returns whether the reward is earned. */
  async showRewardvideoAdAsync(): Promise<boolean> {
    if (platform.isGM) {
      console.error("GM直接奖励");
      return true;
    }
    if (pauses.has("video")) return false;
    platform.beforeVideoAd();
    pauses.begin("video");
    try {
      const isEarned = await this.showRewardVideoAd();
      if (isEarned) this.adTimer = this.#interstitialPeriod;
      return isEarned;
    } catch (error) {
      console.error(error);
      return false;
    } finally {
      pauses.end("video");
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

  /** Empty where none is configured. */
  protected drawVideoUnit(): string {
    const units = this.config.rewardvideoId ?? [];
    this.rewardIndex = Math.floor(random() * units.length);
    return units[this.rewardIndex] ?? "";
  }

  get #interstitialPeriod(): number {
    return this.config.autoIniterstitialAdTime ?? 0;
  }
}
