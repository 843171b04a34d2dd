// These toasts come long after the first screen: @late
import { limitAd } from "#engine/page";
import { platform } from "../../facades";
import { AdBase } from "../../host/ad-base";

const FAILURES = new Map([
  ["onError", "视频加载失败，请稍后重试"],
  ["onSkip", "跳过视频不能获得奖励"],
]);

/** Ads that the app shows. It answers each with one text. */
export abstract class NativeAds extends AdBase {
  #cancelLimit?: () => void;

  protected abstract askForVideo(adUnitId: string, onReply: (text: string) => void): void;

  override async showRewardVideoAd(): Promise<boolean> {
    const adUnitId = this.drawVideoUnit();
    console.log("showRewardVideoAd");
    const reply = await this.replyTo((onReply) => this.askForVideo(adUnitId, onReply));
    const failure = FAILURES.get(reply);
    if (failure) {
      console.error(reply === "onSkip" ? "中止播放" : "视频播放错误");
      platform.toast(failure);
    }
    return reply === "onComplete";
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
