/**
 * Names and numbers that the framework's code shares: events, hosts, recorder states and the z
 * order of the overlays. String values equal the words used outside, so "oppo" in a configuration
 * matches PlatformName.OPPO.
 */
export enum FwEvent {
  AppShow = "AppShow",
  AppHide = "AppHide",
  RewardedVideoAdShow = "RewardedVideoAdShow",
  RewardedVideoAdComplete = "RewardedVideoAdComplete",
  ReportAnalytics = "ReportAnalytics",
}

export enum PlatformName {
  DEBUG = "debug",
  WEB = "web",
  WX = "wx",
  QQ = "qq",
  TT = "tt",
  VIVO = "vivo",
  OPPO = "oppo",
  MEIZU = "meizu",
  SWAN = "swan",
  G7215 = "7215",
}

export enum RecorderShareMode {
  API,
  BTN,
}

/**
 * STOP is 0, so the value is falsy exactly while nothing runs.
 */
export enum RecorderRunStatus {
  STOP,
  RUN,
}

/** The guide itself has the index 2000, messages have 2001. */
export enum OverlayIndex {
  GuideIndex = 2001,
  NativeAdIndex = 2002,
  MsgIndex = 2003,
  ComfirmIndex = 2004,
  LoadingIndex = 2005,
}
