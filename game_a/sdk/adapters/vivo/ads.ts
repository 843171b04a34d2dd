// @unseen: these texts are for the log.
import { QuickGameAds } from "../quick-game/ads";
import type { BannerAd } from "../quick-game/api";
import type { Vivo, VivoNativeAd } from "./api";

export class VivoAds extends QuickGameAds<Vivo> {
  constructor(
    base: Vivo,
    readonly screenHeight: () => number,
  ) {
    super(base);
  }

  override showInterstitialAd(): void {}

  protected override makeBanner(posId: string): BannerAd {
    return this.base.createBannerAd({ posId });
  }

  /** Placed in the lower half of the screen. */
  protected override makeNativeAd(posId: string): VivoNativeAd {
    return this.base.createCustomAd({ posId, style: { left: 0, top: this.screenHeight() / 2 } });
  }

  protected override present(ad: VivoNativeAd): void {
    ad.show().then(
      () => this.hideBannerAd(),
      (error) => console.error("原生模板广告展示失败", error),
    );
  }
}
