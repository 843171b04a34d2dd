import { clock, pauses, random } from "#engine/time";
import { platform } from "../facades";
import type { AdConfig } from "./config";

/** Shows no ads and grants every reward. Hosts override the methods that show ads. */
export class AdBase {
  /** Index in `rewardvideoId` of the last video's ad unit. */
  rewardIndex = 0;
  /** Seconds until the next automatic interstitial. */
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

  /** Called by the game. Returns whether the reward was earned. */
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

  /** Overridden by hosts to show their video. */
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

  /** Returns an empty string if no ad unit is configured. */
  protected drawVideoUnit(): string {
    const units = this.config.rewardvideoId ?? [];
    this.rewardIndex = Math.floor(random() * units.length);
    return units[this.rewardIndex] ?? "";
  }

  get #interstitialPeriod(): number {
    return this.config.autoIniterstitialAdTime ?? 0;
  }
}
