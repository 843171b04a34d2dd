import { type PlatformConf, PlatformName } from "../../framework";

/** Placeholders for the ad unit ids. They must be filled in for a release. */
const units = (enable: boolean, count = 1) => ({
  enable,
  ids: Array.from({ length: count }, (_, index) => `example-unit-${index + 1}`),
});

const title = "分辨力和智商越高的人才能在这个游戏中连胜！";

export const PlatformConfTable: PlatformConf = {
  name: PlatformName.WX,
  conf: {
    wx: {
      bannerAd: units(false, 6),
      rewardedVideoAd: units(false),
      interstitialAd: units(false),
      subpackage: { enable: true, retryNum: 3 },
      share: { enable: true, asset: [{ title }] },
    },
    qq: {
      bannerAd: units(false),
      rewardedVideoAd: units(false),
      interstitialAd: units(false),
      subpackage: { enable: true, retryNum: 3 },
      share: { enable: true, asset: [{ title, imageUrl: "" }] },
    },
    tt: {
      bannerAd: units(true),
      rewardedVideoAd: units(true),
      interstitialAd: units(true),
      subpackage: { enable: false, retryNum: 3 },
      share: { enable: true, asset: [{ templateId: "", topics: ["", "", ""], desc: "" }] },
      recorder: { enable: true, duration: 20 },
    },
    oppo: {
      bannerAd: units(true),
      rewardedVideoAd: units(true),
      interstitialAd: units(false, 0),
      nativeAd: units(true),
      gameBannerAd: units(true),
      gamePortalAd: units(true),
      subpackage: { enable: false, retryNum: 3 },
      platformVersionCode: 1060,
    },
    android: {},
    debug: {},
  },
};
