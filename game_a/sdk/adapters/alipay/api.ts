import type { Asks } from "../shared/answer-of";
import type { HostWithLogin } from "../shared/login-code";
import type { MiniGameApi } from "../shared/mini-game-api";
import type { HostWithPanels } from "../shared/panel-ads";
import type { VideoAd } from "../shared/rewarded-video";

/** The parts of the host object `my` that the game uses. */
export interface Alipay
  extends Omit<MiniGameApi, "getLaunchOptionsSync" | "setKeepScreenOn">,
    HostWithLogin,
    HostWithPanels {
  /** Set by the game. The host calls it to get the content to share. */
  onShareAppMessage: () => object;
  setKeepScreenOn: Asks<{ keepScreenOn: boolean }, unknown>;
  createRewardedAd(request: { adUnitId: string }): VideoAd;
}
