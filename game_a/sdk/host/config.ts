export interface AdConfig {
  /** One of them is picked at random for each video. */
  rewardvideoId: string[];
  bannerIdMain: string;
  bannerIdGame: string;
  initerstitialAdId: string;
  nativeAdId: string;
  splashAdId: string;
  gameBoxBannerAdId?: string;
  gameBoxAdId?: string;
  /** Seconds between automatic interstitials; without it there are none. */
  autoIniterstitialAdTime?: number;
}

export interface PlatformConfigBlock {
  appId: string;
  gameName: string;
  gameVersion: string;
  /** Without a token, analytics stay off. */
  GEToken: string;
  GEVersion?: number;
  shareTitle?: string;
  shareImage?: string;
  shareId?: string;
  /** With `secret`, for ad attribution on WeChat. */
  uasid?: number;
  secret?: string;
  logo: string;
  icon: string;
  adConfig: AdConfig;
}

/** A block for each host's identifier, and one under "DEFAULT". */
export type PlatformConfig = Record<string, PlatformConfigBlock>;
