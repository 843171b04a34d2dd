// @unseen: the host draws these texts.
import { clock } from "#engine/time";
import type { RewardedVideo } from "../shared/rewarded-video";
import { VideoAds } from "../shared/video-ads";
import type { Jd } from "./api";

const MAX_LOAD_MS = 60_000;

export class JdAds extends VideoAds<Jd> {
  override async playVideo(isWanted: () => boolean): Promise<void> {
    const [advTimerId, linkId] = this.config.rewardvideoId ?? [];
    if (!advTimerId || !linkId) throw new Error("There is no ad unit for videos");
    await this.show(this.#createVideo({ linkId, advTimerId }), isWanted, true);
  }

  override tellFailure(): void {
    this.base.toast({ title: "加载失败,请稍后重试" });
  }

  override get loadingSign(): undefined {
    return undefined;
  }

  /**
   * The host starts to load a new ad object by itself. Without a load event within a minute, the video has failed. The
   * host may return an object that it created before.
   */
  #createVideo(unit: { linkId: string; advTimerId: string }): RewardedVideo {
    const ad = this.base.createRewardedAd(unit);
    ad.removeAllListeners();
    ad.onError((error) => this.onVideoError(error));
    ad.onClose((result) => this.onVideoClosed(result?.isCompleted === true));
    let loaded: Promise<unknown> | undefined = new Promise<void>((done, fail) => {
      ad.onLoad(done);
      clock.after(MAX_LOAD_MS, fail);
    });
    return {
      async load() {
        await (loaded ?? ad.load());
        loaded = undefined;
      },
      show: () => ad.show(),
    };
  }
}
