import type { VideoReports } from "#engine/videos";
import { platform } from "../../facades";
import { MiniGameAds } from "../shared/mini-game-ads";
import type { RewardedVideo } from "../shared/rewarded-video";
import type { VideoOptions } from "../shared/video-ads";
import type { Bilibili } from "./api";

const FIRST_MAJOR_VERSION_WITH_VIDEOS = 4;
const VIDEO_SCENE = 1007;

export class BilibiliAds extends MiniGameAds<Bilibili> {
  override async showRewardVideoAd(reports: VideoReports): Promise<boolean> {
    const { SDKVersion: version } = this.base.getSystemInfoSync();
    if (version && Number.parseInt(version, 10) < FIRST_MAJOR_VERSION_WITH_VIDEOS) return false;
    return this.playReusedVideo(reports, {
      loadsEach: true,
      onShown: (adUnitId) => platform.dataSdk.reportAdshow(adUnitId),
    });
  }

  override showBannerAd(): void {
    console.log("showBannerAd");
  }

  override hideBannerAd(): void {
    console.log("hideBannerAd");
  }

  override showInterstitialAd(): void {
    console.log("showInterstitialAd");
  }

  protected override playVideo(video: RewardedVideo, reports: VideoReports, options: VideoOptions): Promise<boolean> {
    const isEarned = super.playVideo(video, reports, options);
    this.base.reportScene({ sceneId: VIDEO_SCENE });
    return isEarned;
  }

  protected override tellFailure(text: string): void {
    platform.toast(text);
  }
}
