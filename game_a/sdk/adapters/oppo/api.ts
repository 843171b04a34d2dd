import type { BannerAd, NativeAd, QuickGame } from "../quick-game/api";

export interface OppoNativeAd extends NativeAd {
  onShow(listener: () => void): void;
}

/** The parts of this host's object `qg` that the game uses. */
export interface Oppo extends QuickGame {
  reportMonitor(name: string, value: number): void;
  createBannerAd(request: { adUnitId: string }): BannerAd;
  createCustomAd(request: { adUnitId: string }): OppoNativeAd;
}
