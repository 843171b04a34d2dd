import { clock } from "#engine/time";
import { videos } from "#engine/videos";
import { type Banner, douyin, type RewardAd } from "./host";

type Callback = (() => unknown) | null;

const BANNER_WIDTH = 200;

/** The banner and the rewarded video of the Douyin host. */
export const douyinAds = {
  bannerAd: null as Banner | null,
  rewardAd: null as RewardAd | null,
  isHasVideoAd: false,
  callBack_Success: null as Callback,
  callBack_Fail: null as Callback,

  createBanner(adUnitId: string): void {
    if (!douyin()) return;
    console.log("创建条形广告");
    clock.after(300, () => {
      if (!douyin()?.createBannerAd) return;
      console.log("创建条形广告****");
      this.bannerAd ??= makeBanner(adUnitId);
    });
  },

  showBanner(adUnitId: string): void {
    if (this.bannerAd) this.bannerAd.show();
    else this.createBanner(adUnitId);
  },

  hideBanner(): void {
    this.bannerAd?.hide();
  },

  clearBanner(): void {
    this.bannerAd?.destroy?.();
    this.bannerAd = null;
  },

  createRewardAd(adUnitId: string): void {
    const host = douyin();
    if (!host) return;
    console.log("*****tt*********");
    if (!host.createRewardedVideoAd) return;
    console.log("*****ggg*********");
    const loaded = (line: string) => () => {
      console.log(line);
      this.isHasVideoAd = true;
    };
    const failed = (error: unknown) => console.log("拉取视频失败", error);
    if (this.rewardAd) {
      this.rewardAd.load().then(loaded("手动拉取视频成功"), failed);
      return;
    }
    this.rewardAd = host.createRewardedVideoAd({ adUnitId });
    this.rewardAd.onLoad(loaded("拉取视频成功"));
    this.rewardAd.onError((error) => {
      failed(error);
      this.isHasVideoAd = false;
      videos.refuse();
    });
    this.rewardAd.onClose((result) => this.rewardAd_CallBack(result));
  },

  /** Resolves when the host shows the video, and fails if it refuses. Without a loaded video it returns null. */
  showVideoAd(onSuccess: Callback = null, onFail: Callback = null): Promise<unknown> | null {
    if (!this.isHasVideoAd || !this.rewardAd) return null;
    Object.assign(this, { callBack_Success: onSuccess, callBack_Fail: onFail });
    return this.rewardAd.show();
  },

  /** Old versions of the host pass no result, and let players close a video only at its end. */
  rewardAd_CallBack(result?: { isEnded: boolean }): void {
    console.log("用户点击了【关闭广告】按钮");
    const isWatched = !result || result.isEnded;
    if (!isWatched) console.log("未看完广告");
    const callback = isWatched ? this.callBack_Success : this.callBack_Fail;
    this.isHasVideoAd = false;
    callback?.();
  },
};

/** Centred at the bottom of the window, with an aspect ratio of 16:9. */
function makeBanner(adUnitId: string): Banner {
  const host = douyin()!;
  const { windowWidth, windowHeight, screenWidth, screenHeight } = host.getSystemInfoSync();
  const lift = screenHeight / screenWidth >= 2.1 ? 20 : 0;
  const placeFor = (width: number) => ({ left: (windowWidth - width) / 2, top: windowHeight - (width / 16) * 9 });
  const banner = host.createBannerAd!({ adUnitId, style: { ...placeFor(BANNER_WIDTH), width: BANNER_WIDTH } });
  banner.onError((error) => console.log("banner 加载失败", error));
  banner.onLoad(() => console.log("banner 加载成功"));
  banner.style.left = placeFor(BANNER_WIDTH).left;
  banner.onResize(({ width }) => {
    const { left, top } = placeFor(width);
    Object.assign(banner.style, { left, top: top - lift });
  });
  return banner;
}
