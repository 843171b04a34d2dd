import { limitAd } from "#engine/page";
import type { VideoReports } from "#engine/videos";
import { platform } from "../../facades";
import { AdBase } from "../../host/ad-base";

/** Ads that the app shows. It answers each with one text. */
export abstract class NativeAds extends AdBase {
  #cancelLimit?: () => void;

  protected abstract askForVideo(adUnitId: string, onReply: (text: string) => void): void;

  /** The app covers the page at once, and says nothing until the video is over. */
  override async showRewardVideoAd(reports: VideoReports): Promise<boolean> {
    const adUnitId = this.drawVideoUnit();
    console.log("showRewardVideoAd");
    reports.begin();
    const reply = await new Promise<string>((onReply) => this.askForVideo(adUnitId, onReply));
    if (reply === "onComplete") return true;
    console.error(reply === "onSkip" ? "中止播放" : "视频播放错误");
    reports.end(reply === "onSkip" ? "closed" : "failed");
    return false;
  }

  /** Mutes the game until the app replies. Resolves with an empty text if no reply comes for five minutes. */
  protected replyTo(ask: (onReply: (text: string) => void) => void): Promise<string> {
    return new Promise((answer) => {
      const end = (text: string) => {
        this.#cancelLimit?.();
        answer(text);
        platform.resumeAudio();
      };
      this.#cancelLimit?.();
      this.#cancelLimit = limitAd(() => end(""));
      platform.pauseAudio();
      ask(end);
    });
  }
}
