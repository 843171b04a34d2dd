import { type NativeAdRecord, type OppoNativeAd, oppo } from "../hosts/oppo";
import { SETTINGS } from "../settings";
import { news } from "./events";

/** A native ad, whose picture the game displays itself. */
export class NativeAd {
  /** The ad's data, as delivered by the host. */
  record: NativeAdRecord | null = null;
  #ad: OppoNativeAd | null = null;

  constructor(private readonly slot: number) {}

  create(): void {
    const ad = oppo()?.createNativeAd?.({ posId: SETTINGS.nativeAdIds[this.slot] });
    if (!ad) return;
    this.#ad = ad;
    ad.onLoad(({ adList }) => {
      console.log("原生广告加载", adList);
      this.record = adList[0] ?? null;
      news.emit("native-ad-loaded", this.slot);
    });
    ad.onError((error) => {
      console.log(error);
      this.record = null;
    });
    ad.load();
  }

  reportShow(): void {
    if (this.record) this.#ad?.reportAdShow({ adId: this.record.adId });
  }

  reportClick(): void {
    if (this.record) this.#ad?.reportAdClick({ adId: this.record.adId });
  }

  hide(): void {
    this.#ad?.destroy?.();
    this.#ad = null;
    this.record = null;
  }
}
