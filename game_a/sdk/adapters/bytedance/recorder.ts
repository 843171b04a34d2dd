// @unseen: the host draws these texts.
import { platform } from "../../facades";
import { RecorderBase } from "../../host/recorder-base";
import { answerOf, type HostError } from "../shared/answer-of";
import type { ByteDance, GameRecorder } from "./api";

const MAX_DURATION_SECONDS = 300;
const TOO_SHORT = 21105;

export class ByteDanceRecorder extends RecorderBase {
  isRecording = false;
  /** Whether there is a finished recording to share. Reset when the next recording starts. */
  isRecordSuccess = false;
  isPausing = false;
  /** Path of the last finished recording. */
  videoSavePath = "";
  #manager?: GameRecorder;

  constructor(readonly base: ByteDance) {
    super();
  }

  override init(): void {
    const { appName } = this.base.getSystemInfoSync();
    if (appName === "devtools") {
      console.log("不支持录屏的宿主app", appName);
      return;
    }
    const manager = this.base.getGameRecorderManager?.();
    this.isSupport = Boolean(manager);
    if (!manager) return;
    this.#manager = manager;
    const become = (state: Partial<ByteDanceRecorder>, text: string, event: unknown) => {
      console.log(text, event);
      Object.assign(this, state);
    };
    manager.onStart((event) => become({ isRecording: true, isRecordSuccess: false }, "平台开始录制", event));
    manager.onStop((event) => {
      const { videoPath: videoSavePath } = event;
      become({ isRecording: false, isRecordSuccess: true, videoSavePath }, "平台停止录制", event);
    });
    manager.onError((event) => become({ isRecording: false, isRecordSuccess: false }, "录制发生错误", event));
    manager.onPause((event) => become({ isPausing: true }, "暂停录制视频", event));
    manager.onResume((event) => become({ isPausing: false }, "恢复录制视频", event));
  }

  override start(): void {
    this.#manager?.start({ duration: MAX_DURATION_SECONDS });
  }

  override stop(): void {
    if (this.isRecording) this.#manager?.stop();
  }

  override pause(): void {
    if (this.isRecording && !this.isPausing) this.#manager?.pause();
  }

  override resume(): void {
    if (!this.isRecording) this.start();
    else if (this.isPausing) this.#manager?.resume();
  }

  override async shareVideo(topics: string[] = []): Promise<string> {
    if (!this.isRecordSuccess) {
      console.log("无视频可以分享");
      return "";
    }
    const tags = topics.length > 0 ? topics : [platform.platform.gameName, "小游戏"];
    const request = {
      channel: "video",
      title: "",
      desc: "",
      imageUrl: "",
      templateId: "",
      query: "from=sharePage",
      extra: {
        videoPath: this.videoSavePath,
        videoTopics: tags,
        withVideoId: true,
        hashtag_list: tags,
        video_title: "",
      },
    };
    try {
      const { videoId } = await answerOf<{ videoId?: string }>((handlers) =>
        this.base.shareAppMessage({ ...request, ...handlers }),
      );
      return videoId ?? "";
    } catch (error) {
      console.log("取消分享", error);
      if ((error as HostError)?.errNo === TOO_SHORT) platform.platform.showToast("录屏失败：录屏时长低于 3 秒");
      return "";
    }
  }

  override navigateToVideo(): void {}
}
