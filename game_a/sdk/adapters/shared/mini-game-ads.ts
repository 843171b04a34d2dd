import { HostAds } from "./host-ads";
import type { HostWithInterstitials, HostWithTexts } from "./mini-game-api";
import type { HostWithVideos, RewardedVideo } from "./rewarded-video";

export type MiniGameAdsApi = HostWithTexts & HostWithInterstitials & HostWithVideos;

export class MiniGameAds<Api extends MiniGameAdsApi> extends HostAds<Api> {
  protected override makeVideo(adUnitId: string): RewardedVideo {
    return this.follow(this.base.createRewardedVideoAd({ adUnitId }));
  }
}
