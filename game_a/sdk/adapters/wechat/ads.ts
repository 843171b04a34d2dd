import { platform } from "../../facades";
import { PanelAds } from "../shared/panel-ads";
import type { RewardedVideo } from "../shared/rewarded-video";
import type { WeChat } from "./api";

export class WeChatAds extends PanelAds<WeChat> {
  override async playVideo(isWanted: () => boolean): Promise<void> {
    platform.dataSdk.reportAdshow(await this.playReusedVideo(isWanted));
  }

  protected override makeVideo(adUnitId: string): RewardedVideo {
    return this.follow(this.base.createRewardedVideoAd({ adUnitId }));
  }
}
