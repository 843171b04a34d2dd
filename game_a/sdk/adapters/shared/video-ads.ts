// @unseen: the host draws these texts.
import { AdBase } from "../../host/ad-base";
import type { HostWithTexts } from "./mini-game-api";
import type { RewardedVideo } from "./rewarded-video";

/** Plays rewarded videos, one at a time. */
export abstract class VideoAds<Api extends HostWithTexts> extends AdBase {
  /** The listeners of a video are kept until the next one starts, since hosts may report errors late. */
  #stopListening?: () => void;

  constructor(readonly base: Api) {
    super();
  }

  /** Returns whether the video was watched to its end. `start` must load and show it. */
  protected playVideo(video: RewardedVideo, start: () => Promise<unknown>): Promise<boolean> {
    this.#stopListening?.();
    return new Promise((answer) => {
      const end = (isEarned: boolean) => {
        this.hideVideoLoading();
        answer(isEarned);
      };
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
          end(isEarned);
        },
      });
      this.showVideoLoading("视频加载中...");
      start().then(
        () => this.hideVideoLoading(),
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
