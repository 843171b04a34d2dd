// @unseen: the host draws these texts.
import { clock } from "#engine/time";
import type { VideoReports } from "#engine/videos";
import type { RewardedVideo } from "../shared/rewarded-video";
import { VideoAds } from "../shared/video-ads";
import type { Jd } from "./api";

const MAX_LOAD_MS = 60_000;

export class JdAds extends VideoAds<Jd> {
  override async showRewardVideoAd(reports: VideoReports): Promise<boolean> {
    const [advTimerId, linkId] = this.config.rewardvideoId ?? [];
    if (!advTimerId || !linkId) return false;
    const video = createVideo(this.base, { linkId, advTimerId });
    return this.playVideo(video, reports, { loadsEach: true });
  }

  protected override tellFailure(): void {
    this.base.toast({ title: "加载失败,请稍后重试" });
  }

  override get loadingSign(): undefined {
    return undefined;
  }
}

/**
 * The host starts to load a new ad object by itself. Without a load event within a minute, the video has failed. The host
 * may return an object that it created before.
 */
function createVideo(base: Jd, unit: { linkId: string; advTimerId: string }): RewardedVideo {
  const ad = base.createRewardedAd(unit);
  ad.removeAllListeners();
  let onLoaded = () => {};
  let loaded: Promise<unknown> | undefined = new Promise<void>((done, fail) => {
    onLoaded = done;
    clock.after(MAX_LOAD_MS, fail);
  });
  return {
    async load() {
      await (loaded ?? ad.load());
      loaded = undefined;
    },
    show: () => ad.show(),
    listen({ onLoad, onError, onClose }) {
      ad.onLoad(onLoaded);
      ad.onLoad(onLoad);
      ad.onError(onError);
      ad.onClose((result) => onClose(result?.isCompleted === true));
      return () => ad.removeAllListeners();
    },
  };
}
