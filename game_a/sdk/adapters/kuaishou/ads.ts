import { MiniGameAds } from "../shared/mini-game-ads";
import type { Kuaishou } from "./api";

export class KuaishouAds extends MiniGameAds<Kuaishou> {
  override showRewardVideoAd(): Promise<boolean> {
    return this.playReusedVideo(false);
  }
}
