import type { BannerAd, NativeAd, QuickGame } from "../quick-game/api";

export interface OppoNativeAd extends NativeAd {
  onShow(listener: () => void): void;
}

/** The object `qg` of this host, as far as the game uses it. */
export interface Oppo extends QuickGame {
  reportMonitor(name: string, value: number): void;
  createBannerAd(request: { adUnitId: string }): BannerAd;
  createCustomAd(request: { adUnitId: string }): OppoNativeAd;
}
