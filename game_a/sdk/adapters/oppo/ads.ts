import { QuickGameAds } from "../quick-game/ads";
import type { BannerAd, NativeAd } from "../quick-game/api";
import { logFailure } from "../shared/answer-of";
import type { Oppo } from "./api";

export class OppoAds extends QuickGameAds<Oppo> {
  protected override makeBanner(adUnitId: string): BannerAd {
    return this.base.createBannerAd({ adUnitId });
  }

  protected override makeNativeAd(adUnitId: string): NativeAd {
    const ad = this.base.createCustomAd({ adUnitId });
    ad.onShow(() => this.hideBannerAd());
    return ad;
  }

  protected override present(ad: NativeAd): void {
    logFailure("showNativeAd", ad.show());
  }
}
