import { type VideoResult, videos } from "#engine/videos";
import { AdBase } from "../../host/ad-base";

const RESULTS: Record<string, VideoResult> = { onComplete: "watched", onSkip: "closed" };

/** Ads that the app shows. It answers each with one text. */
export abstract class NativeAds extends AdBase {
  protected abstract askForVideo(adUnitId: string, onReply: (text: string) => void): void;

  /** The app covers the page at once, and says nothing until the video is over. */
  override async playVideo(): Promise<void> {
    const adUnitId = this.drawVideoUnit();
    console.log("showRewardVideoAd");
    this.askForVideo(adUnitId, (reply) => {
      const result = RESULTS[reply] ?? "failed";
      if (result !== "watched") console.error(result === "closed" ? "中止播放" : "视频播放错误");
      videos.end(result);
    });
  }
}
