const of = (thing: string, operations: string) => operations.split(" ").map((operation) => `${thing}.${operation}`);

const ADS = [
  ...of("RewardedVideoAd", "onLoad offLoad onError offError onClose offClose load show"),
  ...of("InterstitialAd", "onError onClose load show destroy"),
];

const MINI_GAME = [
  ...ADS,
  ..."onShow onHide getLaunchOptionsSync getSystemInfoSync setKeepScreenOn getUpdateManager showToast".split(" "),
  ..."showLoading hideLoading showModal vibrateLong vibrateShort login shareAppMessage onShareAppMessage".split(" "),
  ..."createRewardedVideoAd createInterstitialAd".split(" "),
  ...of("UpdateManager", "onCheckForUpdate onUpdateReady onUpdateFailed applyUpdate"),
];

const RECORDER = "start stop pause resume onStart onStop onError onPause onResume";

/** The operations that each host really has, by its object's name. */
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
    ..."getSystemInfoSync onShow onHide login vibrateLong vibrateShort checkShortcut addShortcut".split(" "),
    ..."createRewardedVideoAd createInterstitialAd showLoading hideLoading showToast getGameRecorder".split(" "),
    ...ADS,
    ...of("GameRecorder", "on start stop pause resume publishVideo"),
  ],
  bl: [...MINI_GAME, ..."reportEvent reportScene addShortcut checkShortcut navigateToScene".split(" ")],
  wx: [
    ...MINI_GAME,
    ..."showShareMenu onShareTimeline reportEvent createGameClubButton createPageManager".split(" "),
    ..."createBannerAd createCustomAd".split(" "),
    ...of("BannerAd", "onLoad onError onResize show hide"),
    ...of("CustomAd", "onLoad onError show hide destroy"),
    ...of("GameClubButton", "show onTap"),
    ...of("PageManager", "load show"),
  ],
};
