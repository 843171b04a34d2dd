/**
 * Types for the parts of the hosts' global objects that the platforms call: device data, ads,
 * sub-packages, sharing and notices. Ads are made by a create function from a unit id, report back
 * through listeners, and share a small base of show, destroy and onError. Many results and fields
 * are optional because hosts differ, so callers have to check before they chain.
 */
export interface SystemInfo {
  windowWidth?: number;
  windowHeight?: number;
  statusBarHeight?: number;
  platformVersionCode?: number;
}

export interface HostError {
  errCode?: number;
  errMsg?: string;
}

/** The functions that all ads of a host have. */
export interface HostAd {
  show(): unknown;
  destroy(): void;
  onError(listener: (error: HostError) => unknown): void;
}

export interface HostBanner extends HostAd {
  style: { top: number; left: number; width: number; realWidth?: number; realHeight?: number };
  hide(): unknown;
  onResize(listener: () => unknown): void;
}

export interface HostVideo extends HostAd {
  /**
   * May return undefined instead of a promise, so the result can't be chained without a check.
   */
  load(): Promise<unknown> | undefined;
  onLoad(listener: () => unknown): void;
  /**
   * The argument or its isEnded can be missing; a handler has to decide what that means for the
   * reward.
   */
  onClose(listener: (closed?: { isEnded?: boolean }) => unknown): void;
}

/** An interstitial, app box or game portal. */
export interface HostPage extends HostAd {
  load(): Promise<unknown>;
  onLoad(listener: () => unknown): void;
  onClose(listener: () => unknown): void;
}

export interface HostNativeAd extends HostAd {
  load(): unknown;
  onLoad(listener: (loaded: { adList: { adId: string; imgUrlList: string[] }[] }) => unknown): void;
  /**
   * Takes an ad from the adList that onLoad delivered, since the report is tied to its adId.
   */
  reportAdShow(ad: { adId: string }): void;
  reportAdClick(ad: { adId: string }): void;
}

/**
 * The index signature lets a platform add further settings next to the unit id.
 */
type Unit = { adUnitId: string; [more: string]: unknown };
type Notice = "onShow" | "onHide" | "offShow" | "offHide" | "onError" | "offError";

/** The global object of a host: `wx`, `qq` or `qg`. Each has only some of these functions. */
export interface Host extends Record<Notice, (callback: () => unknown) => void> {
  getSystemInfoSync(): SystemInfo;
  getLaunchOptionsSync(): object;
  vibrateShort(): void;
  vibrateLong(): void;
  showLoading(options: object): void;
  hideLoading(options: object): void;
  showToast(toast: { title: string; icon: string; duration: number; complete: () => void }): void;
  showModal(modal: { success(answer: { confirm?: boolean; cancel?: boolean }): void; [word: string]: unknown }): void;
  /**
   * Both the returned task and its onProgressUpdate are optional, so loading can't rely on
   * progress reports.
   */
  loadSubpackage(request: {
    name: string;
    success(): void;
    fail(): void;
  }): { onProgressUpdate?(listener: (update: { progress: number }) => unknown): void } | undefined;
  showShareMenu(options: object): void;
  onShareAppMessage(provider: () => object): void;
  shareAppMessage(message: object): void;
  aldSendEvent(name: string, data: unknown): void;
  createBannerAd(unit: Unit): HostBanner;
  createRewardedVideoAd(unit: Unit): HostVideo;
  createInterstitialAd(unit: Unit): HostPage;
  createNativeAd(unit: Unit): HostNativeAd;
  createGameBannerAd(unit: Unit): HostBanner;
  createGamePortalAd(unit: Unit): HostPage;
  createAppBox(unit: Unit): HostPage;
  createBlockAd(unit: Unit): HostAd;
}
