// These toasts come long after the first screen: @late
import { clock } from "#engine/time";
import { platform } from "../../facades";
import { AdBase } from "../../host/ad-base";

const LONGEST_VIDEO_MS = 5 * 60_000;

const FAILURES = new Map([
  ["onError", "视频加载失败，请稍后重试"],
  ["onSkip", "跳过视频不能获得奖励"],
]);

/** Ads that the app shows. It answers a video with one text. */
export abstract class NativeAds extends AdBase {
  protected abstract askForVideo(adUnitId: string, onReply: (text: string) => void): void;

  override showRewardVideoAd(): Promise<boolean> {
    const adUnitId = this.drawVideoUnit();
    console.log("showRewardVideoAd");
    return new Promise((answer) => {
      let isOver = false;
      const end = (isEarned: boolean) => {
        isOver = true;
        clock.cancel(patience);
        answer(isEarned);
        platform.resumeAudio();
      };
      // An app that never replies would leave the game paused for good.
      const patience = clock.after(LONGEST_VIDEO_MS, () => end(false));
      platform.pauseAudio();
      this.askForVideo(adUnitId, (text) => {
        const failure = isOver ? undefined : FAILURES.get(text);
        if (failure) {
          console.error(text === "onSkip" ? "中止播放" : "视频播放错误");
          platform.toast(failure);
        }
        end(text === "onComplete");
      });
    });
  }
}
