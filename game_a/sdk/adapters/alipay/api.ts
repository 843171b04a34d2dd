import type { Asks } from "../shared/answer-of";
import type { HostWithLogin } from "../shared/login-code";
import type { MiniGameApi } from "../shared/mini-game-api";
import type { HostWithPanels } from "../shared/panel-ads";

/** Keeps every listener for good. */
export interface AlipayVideoAd {
  onLoad(listener: () => void): void;
  onError(listener: (error: unknown) => void): void;
  onClose(listener: (result?: { isEnded?: boolean }) => void): void;
  load(): Promise<unknown>;
  show(): Promise<unknown>;
}

/** The object `my`, as far as the game uses it. */
export interface Alipay
  extends Omit<MiniGameApi, "getLaunchOptionsSync" | "setKeepScreenOn">,
    HostWithLogin,
    HostWithPanels {
  /** The game sets it, and the host asks it what to share. */
  onShareAppMessage: () => object;
  setKeepScreenOn: Asks<{ keepScreenOn: boolean }, unknown>;
  createRewardedAd(request: { adUnitId: string }): AlipayVideoAd;
}
