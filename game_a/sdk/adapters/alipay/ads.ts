import type { VideoReports } from "#engine/videos";
import { PanelAds } from "../shared/panel-ads";
import type { RewardedVideo, VideoEvents } from "../shared/rewarded-video";
import type { Alipay } from "./api";

export class AlipayAds extends PanelAds<Alipay> {
  override showRewardVideoAd(reports: VideoReports): Promise<boolean> {
    return this.playReusedVideo(reports, { loadsEach: true });
  }

  /**
   * This host never removes listeners, so one of each kind is registered, and forwards its events to those of the
   * current video.
   */
  protected override makeVideo(adUnitId: string): RewardedVideo {
    const ad = this.base.createRewardedAd({ adUnitId });
    let current: VideoEvents | undefined;
    ad.onLoad(() => current?.onLoad());
    ad.onError((error) => current?.onError(error));
    ad.onClose((result) => current?.onClose(result?.isEnded === true));
    return {
      load: () => ad.load(),
      show: () => ad.show(),
      listen(events) {
        current = events;
        return () => {
          current = undefined;
        };
      },
    };
  }
}
