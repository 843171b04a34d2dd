// On some hosts the game draws these texts, long after the first screen: @late
import { type LoadingSign, videos } from "#engine/videos";
import { AdBase } from "../../host/ad-base";
import type { HostWithTexts } from "./mini-game-api";
import type { RewardedVideo, VideoAd } from "./rewarded-video";

export const NO_VIDEO = "视频加载失败,请稍后重试";

/** Plays rewarded videos. */
export abstract class VideoAds<Api extends HostWithTexts> extends AdBase {
  /** After a video was closed hosts load the next one in advance, but not after a failure. */
  protected isLoaded = false;

  constructor(readonly base: Api) {
    super();
  }

  override get loadingSign(): LoadingSign | undefined {
    return {
      show: () => this.base.showLoading?.({ title: "视频加载中..." }),
      hide: () => this.base.hideLoading?.(),
    };
  }

  override tellFailure(): void {
    this.base.showToast?.({ title: NO_VIDEO });
  }

  /**
   * Resolves when the host shows the video. One that was loaded too late is kept for the next request. One that can't be
   * shown is loaded, and tried once more.
   */
  protected async show(video: RewardedVideo, isWanted: () => boolean, loadsEach = false): Promise<void> {
    const load = async () => {
      await video.load();
      if (isWanted()) return;
      this.isLoaded = true;
      throw new Error("The player no longer waits for the video");
    };
    const loads = loadsEach || !this.isLoaded;
    this.isLoaded = false;
    if (loads) await load();
    try {
      await video.show();
    } catch {
      await load();
      await video.show();
    }
  }

  /** Reports the events of an ad, which may belong to a video that was requested long ago. */
  protected follow(ad: VideoAd): RewardedVideo {
    ad.onLoad(() => console.log("视频广告加载成功"));
    ad.onError((error) => this.onVideoError(error));
    ad.onClose((result) => this.onVideoClosed(result?.isEnded === true));
    return ad;
  }

  protected onVideoError(error: unknown): void {
    console.error("视频广告加载失败", error);
    this.isLoaded = false;
    videos.refuse();
  }

  protected onVideoClosed(isEarned: boolean): void {
    console.log("视频回调", isEarned);
    this.isLoaded = true;
    videos.end(isEarned ? "watched" : "closed");
  }
}
