// On some hosts the game draws these texts, long after the first screen: @late
import type { LoadingSign, VideoReports, VideoResult } from "#engine/videos";
import { AdBase } from "../../host/ad-base";
import type { HostWithTexts } from "./mini-game-api";
import type { RewardedVideo } from "./rewarded-video";

export interface VideoOptions {
  /** Loads the video even if the host should have loaded it in advance. */
  loadsEach?: boolean;
  onShown?: () => void;
}

/** Plays rewarded videos, one at a time. */
export abstract class VideoAds<Api extends HostWithTexts> extends AdBase {
  /** After a video was closed hosts load the next one in advance, but not after a failure. */
  protected isLoaded = false;
  /** After a failure the listeners are kept until the next video starts, since hosts may report errors late. */
  #stopListening?: () => void;

  constructor(readonly base: Api) {
    super();
  }

  override get loadingSign(): LoadingSign | undefined {
    return {
      show: () => this.base.showLoading?.({ title: "视频加载中..." }),
      hide: () => this.base.hideLoading?.(),
    };
  }

  /** Returns whether the video was watched to its end. */
  protected playVideo(
    video: RewardedVideo,
    reports: VideoReports,
    { loadsEach = false, onShown = () => {} }: VideoOptions = {},
  ): Promise<boolean> {
    this.#stopListening?.();
    const loads = loadsEach || !this.isLoaded;
    this.isLoaded = false;
    return new Promise((answer) => {
      let isOver = false;
      const end = (result: VideoResult, isTold = false) => {
        isOver = true;
        reports.end(result, isTold);
        answer(result === "watched");
      };
      this.#stopListening = video.listen({
        onLoad: () => console.log("视频广告加载成功"),
        onError: (error) => {
          console.error("视频广告加载失败", error);
          if (isOver) return;
          this.tellFailure("视频加载失败,请稍后重试");
          end("failed", true);
        },
        onClose: (isEarned) => {
          console.log("视频回调", isEarned);
          this.isLoaded = true;
          end(isEarned ? "watched" : "closed");
          // Later events are about the next video, which nobody has asked for yet.
          this.#stopListening?.();
        },
      });
      start(video, loads, reports).then(
        (isShown) => {
          if (!isShown) this.isLoaded = true;
          if (!isShown || isOver) return;
          reports.begin();
          onShown();
        },
        () => end("failed"),
      );
    });
  }

  protected tellFailure(title: string): void {
    this.base.showToast?.({ title });
  }
}

/**
 * Returns whether the host shows the video. One that was loaded too late is kept for the next request. One that can't be
 * shown is loaded, and tried once more.
 */
async function start(video: RewardedVideo, loads: boolean, reports: VideoReports): Promise<boolean> {
  const show = async () => {
    if (!reports.isWanted) return false;
    await video.show();
    return true;
  };
  if (loads) await video.load();
  return show().catch(async () => {
    await video.load();
    return show();
  });
}
