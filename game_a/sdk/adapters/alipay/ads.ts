import { PanelAds } from "../shared/panel-ads";
import type { RewardedVideo } from "../shared/rewarded-video";
import type { Alipay } from "./api";

export class AlipayAds extends PanelAds<Alipay> {
  override async playVideo(isWanted: () => boolean): Promise<void> {
    await this.playReusedVideo(isWanted, { loadsEach: true });
  }

  protected override makeVideo(adUnitId: string): RewardedVideo {
    return this.follow(this.base.createRewardedAd({ adUnitId }));
  }
}
