/*
 * Supplies a block of settings for each platform and a `DEFAULT` one. The blocks come from one
 * function, which fills in common values and lets the caller replace some.
 */
import type { PlatformConfig, PlatformConfigBlock } from "../../sdk";

/** The publisher must fill in ids, tokens and secrets. */
const block = (own: Partial<PlatformConfigBlock> = {}, rewardvideoId = [""]): PlatformConfigBlock => ({
  appId: "",
  gameName: "Marvoly",
  gameVersion: "0.0.1",
  GEToken: "",
  logo: "logo://logo",
  icon: "resources://icon",
  adConfig: {
    bannerIdMain: "",
    bannerIdGame: "",
    initerstitialAdId: "",
    nativeAdId: "",
    splashAdId: "",
    rewardvideoId,
  },
  ...own,
});

/**
 * `own` is spread last and replaces whole top-level fields, so passing `adConfig` there would drop
 * the list of video ids given as second argument.
 */
export default {
  MOBILE_BROWSER: block(),
  BYTEDANCE_MINI_GAME: block({ GEVersion: 1 }),
  WECHAT_GAME: block({ GEVersion: 1, shareTitle: "", shareImage: "", uasid: 0, secret: "" }, ["", ""]),
  TAOBAO_MINI_GAME: block(),
  ALIPAY_MINI_GAME: block(),
  KS_MINI_GAME: block(),
  BILI_MINI_GAME: block(),
  OPPO_MINI_GAME: block(),
  VIVO_MINI_GAME: block(),
  DEFAULT: block(),
} satisfies PlatformConfig;
