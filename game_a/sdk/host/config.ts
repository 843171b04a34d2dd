export interface AdConfig {
  /** Ad units, one of which is chosen at random for each video. */
  rewardvideoId: string[];
  bannerIdMain: string;
  bannerIdGame: string;
  initerstitialAdId: string;
  nativeAdId: string;
  splashAdId: string;
  gameBoxBannerAdId?: string;
  gameBoxAdId?: string;
  /** Seconds between automatic interstitials. They are off if it is missing. */
  autoIniterstitialAdTime?: number;
}

export interface PlatformConfigBlock {
  appId: string;
  gameName: string;
  gameVersion: string;
  /** Analytics are off without this token. */
  GEToken: string;
  GEVersion?: number;
  shareTitle?: string;
  shareImage?: string;
  shareId?: string;
  /** Together with `secret`: for ad attribution on WeChat. */
  uasid?: number;
  secret?: string;
  logo: string;
  icon: string;
  adConfig: AdConfig;
}

/** Settings by host id, with a fallback named "DEFAULT". */
export type PlatformConfig = Record<string, PlatformConfigBlock>;
