/*
 * Types the parts of the host's global `qg` object that the game uses, and looks that object up by
 * name. Its members are optional, so callers test each one before use, as `loadSubPackage` does.
 */
import { page } from "#engine/page";
import type { Answers, HostError, Listen, LoadSubPackage } from "./answers";

/** Old versions of the host return nothing instead of a promise. */
type Begun = Promise<unknown> | undefined;

export interface OppoVideo {
  load(): Begun;
  show(): Begun;
  onError: Listen<HostError>;
  onClose: Listen<{ isEnded: boolean }>;
}

export interface OppoBanner {
  show(): Begun;
  hide(): void;
  destroy(): void;
  onError: Listen<HostError>;
}

export interface OppoInterstitial {
  show(): unknown;
}

export interface NativeAdRecord {
  adId: string;
  imgUrlList?: string[];
}

export interface OppoNativeAd {
  load(): unknown;
  destroy?(): void;
  onLoad: Listen<{ adList: NativeAdRecord[] }>;
  onError: Listen<HostError>;
  reportAdShow(ad: { adId: string }): void;
  reportAdClick(ad: { adId: string }): void;
}

interface OppoHost {
  createRewardedVideoAd?(unit: { posId: string }): OppoVideo;
  createBannerAd?(unit: { posId: string; style: object }): OppoBanner;
  createInsertAd?(unit: { posId: string }): OppoInterstitial;
  createNativeAd?(unit: { posId: string }): OppoNativeAd;
  showToast?(toast: { title: string }): void;
  showModal?(dialog: { title: string; content: string } & Answers<{ confirm: boolean }>): void;
  vibrateShort?(answers: Answers): void;
  installShortcut?(answers: Answers): void;
  navigateToMiniGame?(game: { pkgName: string }): void;
  /**
   * If this function is absent, `loadSubPackage` counts the version as 0, which is too old, and
   * reports success without loading.
   */
  getSystemInfoSync?(): { platformVersionCode: number };
  loadSubpackage?: LoadSubPackage;
}

/**
 * The lookup is repeated at each call. `loadSubPackage` turns to `wechat()` if the result is
 * falsy.
 */
export const oppo = () => page.global<OppoHost>("qg");
