// On some hosts the game draws these texts, long after the first screen: @late
import { limitAd } from "#engine/page";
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

  /** Returns whether the video was watched to its end. */
  protected playVideo(
    video: RewardedVideo,
    { loadsEach = false, onShown = () => {} }: VideoOptions = {},
  ): Promise<boolean> {
    this.#stopListening?.();
    const loads = loadsEach || !this.isLoaded;
    this.isLoaded = false;
    return new Promise((answer) => {
      let isOver = false;
      const end = (isEarned: boolean) => {
        isOver = true;
        cancelLimit();
        this.hideVideoLoading();
        answer(isEarned);
      };
      const cancelLimit = limitAd(() => end(false));
      this.#stopListening = video.listen({
        onLoad: () => {
          console.log("视频广告加载成功");
          this.hideVideoLoading();
        },
        onError: (error) => {
          console.error("视频广告加载失败", error);
          this.tellFailure("视频加载失败,请稍后重试");
          end(false);
        },
        onClose: (isEarned) => {
          console.log("视频回调", isEarned);
          this.isLoaded = true;
          // Later events are about the next video, which nobody has asked for yet.
          this.#stopListening?.();
          end(isEarned);
        },
      });
      this.showVideoLoading("视频加载中...");
      start(video, loads, () => !isOver).then(
        () => {
          this.hideVideoLoading();
          if (!isOver) onShown();
        },
        () => end(false),
      );
    });
  }

  protected tellFailure(title: string): void {
    this.base.showToast?.({ title });
  }

  protected showVideoLoading(title: string): void {
    this.base.showLoading?.({ title });
  }

  protected hideVideoLoading(): void {
    this.base.hideLoading?.();
  }
}

/** Shows the video unless the request has ended meanwhile. A video that can't be shown is loaded, and tried once more. */
async function start(video: RewardedVideo, loads: boolean, isWanted: () => boolean): Promise<void> {
  const show = async () => {
    if (isWanted()) await video.show();
  };
  if (loads) await video.load();
  await show().catch(async () => {
    await video.load();
    await show();
  });
}
