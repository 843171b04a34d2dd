import type { VideoReports } from "#engine/videos";
import { platform } from "../../facades";
import { PanelAds } from "../shared/panel-ads";
import { createVideo, type RewardedVideo } from "../shared/rewarded-video";
import type { WeChat } from "./api";

export class WeChatAds extends PanelAds<WeChat> {
  override showRewardVideoAd(reports: VideoReports): Promise<boolean> {
    return this.playReusedVideo(reports, { onShown: (adUnitId) => platform.dataSdk.reportAdshow(adUnitId) });
  }

  protected override makeVideo(adUnitId: string): RewardedVideo {
    return createVideo(this.base, adUnitId);
  }
}
