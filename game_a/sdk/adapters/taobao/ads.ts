import { clock, type PageTimer } from "#engine/time";
import { platform } from "../../facades";
import { HostAds } from "../shared/host-ads";
import type { RewardedVideo } from "../shared/rewarded-video";
import { NO_VIDEO } from "../shared/video-ads";
import type { Taobao } from "./api";

/** The host may report that a video was watched to its end up to this long after it was closed. */
const LATE_COMPLETION_MS = 200;

export class TaobaoAds extends HostAds<Taobao> {
  /** Without an ad unit the host chooses one. */
  override async playVideo(isWanted: () => boolean): Promise<void> {
    await this.playReusedVideo(isWanted, { needsUnit: false });
  }

  override showBannerAd(): void {
    console.log("showBannerAd");
  }

  override hideBannerAd(): void {
    console.log("hideBannerAd");
  }

  override showInterstitialAd(): void {}

  protected override makeVideo(adUnitId: string): RewardedVideo {
    const ad = this.base.createRewardedAd({ adUnitId });
    let closing: PageTimer | null = null;
    let isComplete = false;
    const end = (isEarned: boolean) => {
      closing = null;
      this.onVideoClosed(isEarned);
    };
    ad.onLoad(() => console.log("视频广告加载成功"));
    ad.onError((error) => this.onVideoError(error));
    ad.onComplete(() => {
      isComplete = !closing;
      clock.cancel(closing);
      end(true);
    });
    ad.onClose(() => {
      if (!isComplete) closing = clock.after(LATE_COMPLETION_MS, () => end(false));
      isComplete = false;
    });
    return {
      load: () => ad.load(),
      show() {
        isComplete = false;
        return ad.show();
      },
    };
  }

  /** The host draws no texts, so the game does. */
  override tellFailure(): void {
    platform.toast(NO_VIDEO);
  }

  override get loadingSign(): undefined {
    return undefined;
  }
}
