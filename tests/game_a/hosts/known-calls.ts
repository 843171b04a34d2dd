const of = (thing: string, operations: string) => operations.split(" ").map((operation) => `${thing}.${operation}`);

const VIDEO = of("RewardedVideoAd", "onLoad offLoad onError offError onClose offClose load show");
const INTERSTITIAL = of("InterstitialAd", "onError onClose load show destroy");
const TEXTS = "showToast showLoading hideLoading".split(" ");
const VIBRATION = "vibrateLong vibrateShort".split(" ");
const SHOWS = "onShow onHide".split(" ");
const UPDATES = [
  ..."getUpdateManager showModal".split(" "),
  ...of("UpdateManager", "onCheckForUpdate onUpdateReady onUpdateFailed applyUpdate"),
];

const PANELS = [
  ..."createBannerAd createCustomAd".split(" "),
  ...of("BannerAd", "onLoad onError onResize show hide"),
  ...of("CustomAd", "onLoad onError show hide destroy"),
];

const MINI_GAME = [
  ...[...VIDEO, ...INTERSTITIAL, ...TEXTS, ...VIBRATION, ...SHOWS, ...UPDATES],
  ..."getLaunchOptionsSync getSystemInfoSync setKeepScreenOn login shareAppMessage onShareAppMessage".split(" "),
  ..."createRewardedVideoAd createInterstitialAd".split(" "),
];

const QUICK_GAME = [
  ...[...VIDEO, ...TEXTS, ...VIBRATION, ...SHOWS],
  ..."getSystemInfoSync exitApplication hasShortcutInstalled installShortcut".split(" "),
  ..."createRewardedVideoAd createBannerAd createCustomAd".split(" "),
  ...of("BannerAd", "onLoad onError onResize show destroy"),
];

const RECORDER = "start stop pause resume onStart onStop onError onPause onResume";

/** The functions that each host really has. */
export const KNOWN_CALLS = {
  tt: [
    ...MINI_GAME,
    ..."getSetting authorize getUserInfo getImRankData getImRankList setImRankData checkShortcut".split(" "),
    ..."addShortcut navigateToScene checkFeedSubscribeStatus requestFeedSubscribe reportScene".split(" "),
    ..."getFeedData storeFeedData onFeedStatusChange createGridGamePanel getGameRecorderManager".split(" "),
    ...of("GameRecorderManager", RECORDER),
    ...of("GridGamePanel", "show hide"),
  ],
  ks: [
    ...[...VIDEO, ...INTERSTITIAL, ...TEXTS, ...VIBRATION, ...SHOWS],
    ..."getSystemInfoSync login checkShortcut addShortcut".split(" "),
    ..."createRewardedVideoAd createInterstitialAd getGameRecorder".split(" "),
    ...of("GameRecorder", "on start stop pause resume publishVideo"),
  ],
  bl: [...MINI_GAME, ..."reportEvent reportScene addShortcut checkShortcut navigateToScene".split(" ")],
  jd: [
    ...[...TEXTS, ...VIBRATION, ...SHOWS, ...UPDATES],
    ..."getSystemInfoSync showShareMenu onShareAppMessage queryShortcut addToDesktop createRewardedAd toast".split(" "),
    ...of("RewardedAd", "removeAllListeners onLoad onError onClose show load"),
  ],
  wx: [
    ...[...MINI_GAME, ...PANELS],
    ..."showShareMenu onShareTimeline reportEvent createGameClubButton createPageManager".split(" "),
    ...of("GameClubButton", "show onTap"),
    ...of("PageManager", "load show"),
  ],
  alipay: [
    ...[...INTERSTITIAL, ...TEXTS, ...VIBRATION, ...SHOWS, ...UPDATES, ...PANELS],
    ..."getSystemInfoSync setKeepScreenOn login createRewardedAd createInterstitialAd".split(" "),
    ...of("RewardedAd", "onLoad onError onClose load show"),
  ],
  taobao: [
    ..."authorize confirm getUpdateManager showToast createRewardedAd".split(" "),
    ...of("UpdateManager", "onCheckForUpdate onUpdateReady applyUpdate"),
    ...of("RewardedAd", "onLoad offLoad onError offError onClose offClose onComplete offComplete load show"),
  ],
  oppo: [
    ...[...QUICK_GAME, ...INTERSTITIAL],
    ..."reportMonitor createInterstitialAd".split(" "),
    ...of("CustomAd", "onError onShow show hide destroy"),
  ],
  vivo: [...QUICK_GAME, ..."getSystemInfo login".split(" "), ...of("CustomAd", "onError show hide destroy")],
  android: ["callStatic", "send", "on", "off"],
  ios: ["callStatic", "send", "on", "off"],
};
