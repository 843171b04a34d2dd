import { clock, type PageTimer } from "#engine/time";
import type { VideoReports } from "#engine/videos";
import { platform } from "../../facades";
import { HostAds } from "../shared/host-ads";
import type { RewardedVideo } from "../shared/rewarded-video";
import type { Taobao } from "./api";

/** The host may report that a video was watched to its end up to this long after it was closed. */
const LATE_COMPLETION_MS = 200;

export class TaobaoAds extends HostAds<Taobao> {
  /** Without an ad unit the host chooses one. */
  override showRewardVideoAd(reports: VideoReports): Promise<boolean> {
    return this.playReusedVideo(reports, { needsUnit: false });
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
    return {
      load: () => ad.load(),
      show: () => ad.show(),
      listen({ onLoad, onError, onClose }) {
        let closing: PageTimer | undefined;
        const onComplete = () => onClose(true);
        const onEnd = () => {
          closing = clock.after(LATE_COMPLETION_MS, () => onClose(false));
        };
        ad.onLoad(onLoad);
        ad.onError(onError);
        ad.onClose(onEnd);
        ad.onComplete(onComplete);
        return () => {
          clock.cancel(closing);
          ad.offLoad(onLoad);
          ad.offError(onError);
          ad.offClose(onEnd);
          ad.offComplete(onComplete);
        };
      },
    };
  }

  /** The host draws no texts, so the game does. */
  protected override tellFailure(text: string): void {
    platform.toast(text);
  }

  override get loadingSign(): undefined {
    return undefined;
  }
}
