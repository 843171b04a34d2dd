// @unseen: these texts are for the log.
import { logFailure } from "../shared/answer-of";
import { MiniGameAds } from "../shared/mini-game-ads";
import type { BannerAd, NativeAd, QuickGame } from "./api";

/** Adds a banner and a native ad, only one of which is visible at a time. The host determines the banner's position. */
export abstract class QuickGameAds<Api extends QuickGame> extends MiniGameAds<Api> {
  #banner?: BannerAd;
  #nativeAd?: NativeAd;

  protected abstract makeBanner(unit: string): BannerAd;
  protected abstract makeNativeAd(unit: string): NativeAd;

  createBannerAd(isShown = false): void {
    if (!this.config.bannerIdMain) {
      console.log("banner广告参数没有配置");
      return;
    }
    this.hideBannerAd();
    this.#banner = this.makeBanner(this.config.bannerIdMain);
    this.#banner.onResize(({ width, height }) => console.log("banner", width, height));
    this.#banner.onLoad(() => console.log("banner loaded"));
    this.#banner.onError((error) => console.log("banner failed", error));
    if (isShown) this.showBannerAd();
  }

  override showBannerAd(): void {
    if (this.#banner) logFailure("showBannerAd", this.#banner.show());
    else this.createBannerAd(true);
  }

  override hideBannerAd(): void {
    this.#banner?.destroy();
    this.#banner = undefined;
  }

  override showNativeAd(): void {
    if (!this.#nativeAd && this.config.nativeAdId) {
      this.#nativeAd = this.makeNativeAd(this.config.nativeAdId);
      this.#nativeAd.onError((error) => console.error("原生加载错误", error));
    }
    if (this.#nativeAd) this.present(this.#nativeAd);
  }

  hideNativeAd(): void {
    this.#nativeAd?.hide();
    this.#nativeAd?.destroy();
    this.#nativeAd = undefined;
  }

  /** Shows the native ad and hides the banner. */
  protected abstract present(ad: NativeAd): void;
}
