import type { Asks } from "./answer-of";

export interface UpdateManager {
  onCheckForUpdate(listener: (result: { hasUpdate?: boolean }) => void): void;
  onUpdateReady(listener: () => void): void;
  onUpdateFailed(listener: () => void): void;
  applyUpdate(): void;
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

// Parts of the hosts' APIs, by purpose. The interface of each host combines those that it supports.

export interface HostWithShows {
  onShow(listener: (event: ShowEvent) => void): void;
  onHide(listener: (event: unknown) => void): void;
}

export interface HostWithTexts {
  showToast?(request: { title: string; icon?: "none" }): void;
  showLoading?(request: { title: string; mask?: boolean }): void;
  hideLoading?(): void;
}

export interface HostWithUpdates extends HostWithTexts {
  getUpdateManager(): UpdateManager | undefined;
  showModal(request: { title: string; content: string; success(answer: { confirm?: boolean }): void }): void;
}

export interface HostWithInterstitials {
  createInterstitialAd?(request: { adUnitId: string }): InterstitialAd | undefined;
}

export interface HostWithVibration {
  vibrateLong: Asks<object, unknown>;
  vibrateShort: Asks<object, unknown>;
}

/** The API that most mini-game hosts have. */
export interface MiniGameApi extends HostWithShows, HostWithUpdates, HostWithVibration {
  getLaunchOptionsSync(): ShowEvent;
  setKeepScreenOn(request: { keepScreenOn: boolean }): void;
}
