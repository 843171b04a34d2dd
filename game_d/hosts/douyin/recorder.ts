import { guard } from "#engine/events";
import { clock } from "#engine/time";
import { douyin, type Recorder } from "./host";
import { douyinSharing, TOO_SHORT } from "./sharing";

const RecorderSeconds = 270;
const MIN_DURATION_MS = 3000;

/** Records the screen, and shares the recording. */
export const douyinRecorder = {
  ...douyinSharing,
  gameRecorder: null as Recorder | null,
  videoPath: "",
  /** Times at which the last recording was started and stopped. */
  lastlptime: 0,
  nowlptime: 0,

  getGameRecorder(): void {
    const recorder = this.gameRecorder ? null : douyin()?.getGameRecorderManager?.();
    if (!recorder) return;
    this.gameRecorder = recorder;
    recorder.onStart(() => console.log("开始录屏"));
    recorder.onPause(() => console.log("暂停录屏"));
    recorder.onResume(() => console.log("继续录屏"));
    recorder.onStop(({ videoPath }) => {
      console.log("录制结束");
      this.videoPath = videoPath;
      recorder.clipVideo({
        path: videoPath,
        timeRange: [RecorderSeconds, 0],
        success: (clip) => console.log("录屏路径", clip.videoPath),
        fail: (error) => console.log("失败", error),
      });
    });
  },

  GameRecorder_Start(): void {
    if (!this.gameRecorder) return;
    console.log("**开始录屏**");
    this.lastlptime = clock.wallTime;
    this.gameRecorder.start({ duration: RecorderSeconds });
  },

  GameRecorder_Pause(): void {
    if (!this.gameRecorder?.pause) return;
    this.gameRecorder.pause();
    console.log("**暂停录屏**");
  },

  GameRecorder_Resume(): void {
    if (!this.gameRecorder?.resume) return;
    this.gameRecorder.resume();
    console.log("**继续录屏**");
  },

  GameRecorder_Stop(): void {
    if (!this.gameRecorder) return;
    this.nowlptime = clock.wallTime;
    console.log("**停止录屏**");
    // It may have stopped by itself, and then refuse.
    guard(() => this.gameRecorder?.stop());
  },

  GameRecorder_Record(before: number, after: number): void {
    this.gameRecorder?.recordClip?.({
      timeRange: [before, after],
      success: (result) => console.log("记录精彩的视频片段：", result),
      fail: (error) => console.log("记录精彩的视频片段失败：", error),
    });
  },

  /** Without a recorder the reward is granted without sharing. */
  GameRecorder_Release(): void {
    if (!this.gameRecorder) {
      this.Lpcallback();
      return;
    }
    console.log("剪辑视频片段", this.videoPath);
    if (this.nowlptime - this.lastlptime < MIN_DURATION_MS) {
      console.log("发布时判断录屏时间");
      this.showToast(TOO_SHORT);
      return;
    }
    this.shareAppMessage("video", "", "", "", { videoPath: this.videoPath, videoTopics: ["Brandle"] });
  },
};
