import { type OppoBanner, type OppoInterstitial, oppo } from "../hosts/oppo";
import { SETTINGS } from "../settings";
import { Device } from "./device";
import { NativeAd } from "./native-ad";

export const NativeSlot = { menu: 0, levelEnd: 1, fullScreen: 2 } as const;

/** The ads that pay the player nothing. The game only hides them: making them is up to a host's build. */
export class Ads extends Device {
  readonly natives = Object.values(NativeSlot).map((slot) => new NativeAd(slot));
  /** Native ads may be shown now. */
  canshowbanner = false;
  banner: OppoBanner | null = null;
  insert: OppoInterstitial | null = null;

  createBannerAds(): void {
    const host = oppo();
    if (!host?.createBannerAd) {
      console.log(host ? "nobanner" : "banner 加载失败");
      return;
    }
    this.hidebanner();
    this.banner = host.createBannerAd({ posId: SETTINGS.bannerAdId, style: {} });
    this.banner.onError(() => {});
    this.banner.show()?.then(
      () => console.log("banner广告展示成功"),
      () => {},
    );
  }

  hidebanner(): void {
    this.banner?.hide();
    this.banner?.destroy();
    this.banner = null;
  }

  createInsertAds(): void {
    this.insert = oppo()?.createInsertAd?.({ posId: SETTINGS.insertAdId }) ?? null;
    this.insert?.show();
  }
}
