import { native } from "#engine/page";
import type { AdConfig } from "../../host/config";
import { NativeAdapter } from "./adapter";
import { NativeAds } from "./ads";

const REPLY = "onRewardVideo";

export class IosAdapter extends NativeAdapter {
  protected override makeAds(): IosAds {
    return new IosAds();
  }
}

export class IosAds extends NativeAds {
  override init(config: AdConfig): void {
    super.init(config);
    native.app.send("initADs", JSON.stringify(config));
  }

  override showBannerAd(): void {
    native.app.send("showBannerAd");
  }

  override hideBannerAd(): void {
    native.app.send("hideBannerAd");
  }

  override showInterstitialAd(): void {
    native.app.send("showInterstitialAd");
  }

  override showNativeAd(): void {
    this.showInterstitialAd();
  }

  protected override askForVideo(adUnitId: string, onReply: (text: string) => void): void {
    native.app.off(REPLY);
    native.app.on(REPLY, (text) => {
      console.log(`msg from ios onRewardVideo==${text}`);
      onReply(text);
    });
    native.app.send("showRewardVideoAd", adUnitId);
  }
}
