import { clock, random } from "#engine/time";
import { type LoadingSign, type VideoResult, videos } from "#engine/videos";
import { platform } from "../facades";
import type { AdConfig } from "./config";

videos.tellMissed = (why) =>
  why === "closed" ? platform.toast("跳过视频不能获得奖励") : platform.platform.ads.tellFailure();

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

  /** The host's own sign that a video is loading. */
  get loadingSign(): LoadingSign | undefined {
    return undefined;
  }

  /** Called by the game. Returns whether the reward was earned. */
  async showRewardvideoAdAsync(): Promise<boolean> {
    if (platform.isGM) {
      console.error("GM直接奖励");
      return true;
    }
    platform.beforeVideoAd();
    const isEarned = await this.showRewardVideoAd();
    if (isEarned) this.adTimer = this.#interstitialPeriod;
    platform.afterVideoAd();
    return isEarned;
  }

  /** Returns whether the reward was earned. */
  async showRewardVideoAd(): Promise<boolean> {
    if (!this.playVideo) {
      console.error("直接奖励");
      return true;
    }
    const result = await new Promise<VideoResult>((onEnd) =>
      videos.request({ play: (isWanted) => this.playVideo?.(isWanted), sign: this.loadingSign, onEnd }),
    );
    return result === "watched";
  }

  /** How a host plays a video: see `VideoRequest`. */
  playVideo?(isWanted: () => boolean): Promise<unknown>;

  /** Tells the player that there is no video now. */
  tellFailure(): void {
    platform.toast("视频加载失败，请稍后重试");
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
