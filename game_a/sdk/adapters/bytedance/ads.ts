import type { AdConfig } from "../../host/config";
import { MiniGameAds } from "../shared/mini-game-ads";
import type { ByteDance, GridPanel } from "./api";

export class ByteDanceAds extends MiniGameAds<ByteDance> {
  #boxBanner?: GridPanel;
  #gamebox?: GridPanel;

  override init(config: AdConfig): void {
    super.init(config);
    this.createVideo();
  }

  /** On this host the first video, too, is loaded automatically once the ad object exists. */
  createVideo(): void {
    const adUnitId = this.drawVideoUnit();
    if (adUnitId) this.video = this.makeVideo(adUnitId);
    this.isLoaded = Boolean(adUnitId);
  }

  override showBannerAd(): void {
    console.log("showBannerAd");
  }

  override hideBannerAd(): void {
    console.log("hideBannerAd");
  }

  override showGameboxBanner(): void {
    this.#boxBanner ??= this.base.createGridGamePanel?.({ size: "large", gridCount: "four" });
    this.#boxBanner?.show();
  }

  override hideGameboxBanner(): void {
    this.#boxBanner?.hide();
  }

  override showGamebox(): void {
    this.#gamebox ??= this.base.createGridGamePanel?.({ size: "large", gridCount: "nine" });
    this.#gamebox?.show();
  }

  override hideGamebox(): void {
    this.#gamebox?.hide();
  }
}
