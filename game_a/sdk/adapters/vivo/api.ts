import type { BannerAd, NativeAd, QuickGame } from "../quick-game/api";
import type { Asks } from "../shared/answer-of";

export interface VivoNativeAd extends NativeAd {
  show(): Promise<unknown>;
}

export interface SystemInfo {
  platformVersionCode: number;
  screenHeight: number;
}

/** The parts of this host's object `qg` that the game uses. */
export interface Vivo extends QuickGame {
  getSystemInfoSync(): SystemInfo;
  getSystemInfo: Asks<object, SystemInfo>;
  login: Asks<object, unknown>;
  createBannerAd(request: { posId: string }): BannerAd;
  createCustomAd(request: { posId: string; style: { left: number; top: number } }): VivoNativeAd;
}
