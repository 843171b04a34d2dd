import { platform } from "../../facades";
import type { AdConfig } from "../../host/config";
import { MiniGameAds } from "../shared/mini-game-ads";
import type { VideoAd } from "../shared/mini-game-api";
import type { ByteDance, GridPanel } from "./api";

export class ByteDanceAds extends MiniGameAds<ByteDance> {
  #video?: VideoAd;
  #boxBanner?: GridPanel;
  #gamebox?: GridPanel;

  override init(config: AdConfig): void {
    super.init(config);
    this.createVideo();
  }

  /** One ad object serves all videos. The host loads its next video by itself. */
  createVideo(): void {
    const adUnitId = this.drawVideoUnit();
    if (adUnitId) this.#video = this.base.createRewardedVideoAd({ adUnitId });
  }

  override async showRewardVideoAd(): Promise<boolean> {
    const adUnitId = this.drawVideoUnit();
    if (!adUnitId) return false;
    if (this.#video) return this.playVideo(this.#video, async () => this.#video?.show());
    const ad = this.base.createRewardedVideoAd({ adUnitId });
    this.#video = ad;
    return this.playVideo(ad, () => ad.load().then(() => ad.show()));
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

  protected override showVideoLoading(title: string): void {
    platform.showLoading(title);
  }

  protected override hideVideoLoading(): void {
    platform.hideLoading();
  }
}
