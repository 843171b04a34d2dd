import type { Asks } from "../shared/answer-of";
import type { MiniGameApi } from "../shared/mini-game-api";

export interface JdVideoAd {
  removeAllListeners(): void;
  onLoad(listener: () => void): void;
  onError(listener: (error: unknown) => void): void;
  onClose(listener: (result?: { isCompleted?: boolean }) => void): void;
  load(): Promise<unknown>;
  show(): Promise<unknown>;
}

/** The parts of the host object `jd` that the game uses. */
export interface Jd extends Omit<MiniGameApi, "getLaunchOptionsSync" | "setKeepScreenOn"> {
  showShareMenu(request: { withShareTicket: boolean; menus: string[] }): void;
  onShareAppMessage(text: string, query: string): void;
  queryShortcut: Asks<object, { result?: number }>;
  addToDesktop: Asks<object, unknown>;
  toast(request: { title: string }): void;
  createRewardedAd(request: { linkId: string; advTimerId: string }): JdVideoAd;
}
