import type { Asks } from "../shared/answer-of";
import type { UpdateManager } from "../shared/mini-game-api";

type Listener = (value?: unknown) => void;

export interface TaobaoVideoAd {
  onLoad(listener: Listener): void;
  onError(listener: Listener): void;
  onClose(listener: Listener): void;
  onComplete(listener: Listener): void;
  load(): Promise<unknown>;
  show(): Promise<unknown>;
}

/** The parts of the host object `my` that the game uses. */
export interface Taobao {
  authorize: Asks<{ scopes: string }, { accessToken?: string }>;
  confirm(request: { title: string; content: string; success(answer: { confirm?: boolean }): void }): void;
  getUpdateManager(): UpdateManager | undefined;
  showToast(request: { title: string }): void;
  createRewardedAd(request: { adUnitId: string }): TaobaoVideoAd;
}
