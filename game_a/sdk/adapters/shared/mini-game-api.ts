import type { Asks } from "./answer-of";

export interface UpdateManager {
  onCheckForUpdate(listener: (result: { hasUpdate?: boolean }) => void): void;
  onUpdateReady(listener: () => void): void;
  onUpdateFailed(listener: () => void): void;
  applyUpdate(): void;
}

export interface VideoAd {
  onLoad(listener: () => void): void;
  offLoad(listener: () => void): void;
  onError(listener: (error: unknown) => void): void;
  offError(listener: (error: unknown) => void): void;
  onClose(listener: (result?: { isEnded?: boolean }) => void): void;
  offClose(listener: (result?: { isEnded?: boolean }) => void): void;
  load(): Promise<unknown>;
  show(): Promise<unknown>;
}

export interface InterstitialAd {
  onError(listener: (error: unknown) => void): void;
  onClose(listener: () => void): void;
  load(): Promise<unknown>;
  show(): Promise<unknown> | undefined;
  destroy(): void;
}

export interface ShowEvent {
  scene?: string | number;
  query?: Record<string, string>;
}

/** What ads need of a host. */
export interface AdsApi {
  showToast(request: { title: string; icon?: "none" }): void;
  showLoading(request: { title: string; mask?: boolean }): void;
  hideLoading(): void;
  createRewardedVideoAd(request: { adUnitId: string }): VideoAd;
  createInterstitialAd?(request: { adUnitId: string }): InterstitialAd | undefined;
}

/** What the object of every mini-game host of this family offers. */
export interface MiniGameApi extends AdsApi {
  onShow(listener: (event: ShowEvent) => void): void;
  onHide(listener: (event: unknown) => void): void;
  getLaunchOptionsSync(): ShowEvent;
  setKeepScreenOn(request: { keepScreenOn: boolean }): void;
  getUpdateManager(): UpdateManager | undefined;
  showModal(request: { title: string; content: string; success(answer: { confirm?: boolean }): void }): void;
  vibrateLong: Asks<object, unknown>;
  vibrateShort: Asks<object, unknown>;
}
