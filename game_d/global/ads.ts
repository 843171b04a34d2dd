import { oppo } from "../hosts/oppo";
import { SETTINGS } from "../settings";
import { NativeSlot } from "./codes";
import { NativeAd } from "./native-ad";
import { state } from "./state";

// Ads without a reward. The game only hides them; host builds must create and show them.

export const natives = Object.values(NativeSlot).map((slot) => new NativeAd(slot));

export function createBannerAds(): void {
  const host = oppo();
  if (!host?.createBannerAd) {
    console.log(host ? "nobanner" : "banner 加载失败");
    return;
  }
  hidebanner();
  state.banner = host.createBannerAd({ posId: SETTINGS.bannerAdId, style: {} });
  state.banner.onError(() => {});
  state.banner.show()?.then(
    () => console.log("banner广告展示成功"),
    () => {},
  );
}

export function hidebanner(): void {
  state.banner?.hide();
  state.banner?.destroy();
  state.banner = null;
}

export function createInsertAds(): void {
  state.insert = oppo()?.createInsertAd?.({ posId: SETTINGS.insertAdId }) ?? null;
  state.insert?.show();
}
