import type { BannerAd, NativeAd, QuickGame } from "../quick-game/api";
import type { Asks } from "../shared/answer-of";

export interface VivoNativeAd extends NativeAd {
  show(): Promise<unknown>;
}

/** The object `qg` of this host, as far as the game uses it. */
export interface Vivo extends QuickGame {
  getSystemInfo: Asks<object, { platformVersionCode?: number }>;
  login: Asks<object, unknown>;
  createBannerAd(request: { posId: string }): BannerAd;
  createCustomAd(request: { posId: string; style: { left: number; top: number } }): VivoNativeAd;
}
