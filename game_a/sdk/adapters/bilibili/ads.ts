import { guard } from "#engine/events";
import { platform } from "../../facades";
import { MiniGameAds } from "../shared/mini-game-ads";
import { NO_VIDEO } from "../shared/video-ads";
import type { Bilibili } from "./api";

const FIRST_MAJOR_VERSION_WITH_VIDEOS = 4;
const VIDEO_SCENE = 1007;

export class BilibiliAds extends MiniGameAds<Bilibili> {
  override async playVideo(isWanted: () => boolean): Promise<void> {
    const { SDKVersion: version } = this.base.getSystemInfoSync();
    if (version && Number.parseInt(version, 10) < FIRST_MAJOR_VERSION_WITH_VIDEOS)
      throw new Error("This version has no videos");
    guard(() => this.base.reportScene({ sceneId: VIDEO_SCENE }));
    platform.dataSdk.reportAdshow(await this.playReusedVideo(isWanted, { loadsEach: true }));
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

  override tellFailure(): void {
    platform.toast(NO_VIDEO);
  }
}
