// @unseen: the host draws these texts.
import { platform } from "../../facades";
import { RecorderBase } from "../../host/recorder-base";
import { answerOf, type HostError } from "../shared/answer-of";
import type { ByteDance, GameRecorder } from "./api";

const LONGEST_SECONDS = 300;
const TOO_SHORT = 21105;

export class ByteDanceRecorder extends RecorderBase {
  isRecording = false;
  /** A finished recording can be shared until the next one starts. */
  isRecordSuccess = false;
  isPausing = false;
  /** The file of the last finished recording. */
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
    const manager = this.base.getGameRecorderManager();
    this.isSupport = Boolean(manager);
    if (!manager) return;
    this.#manager = manager;
    manager.onStart(() => Object.assign(this, { isRecording: true, isRecordSuccess: false }));
    manager.onStop(({ videoPath }) =>
      Object.assign(this, { isRecording: false, isRecordSuccess: true, videoSavePath: videoPath }),
    );
    manager.onError((event) => {
      console.log("录制发生错误", event);
      Object.assign(this, { isRecording: false, isRecordSuccess: false });
    });
    manager.onPause(() => Object.assign(this, { isPausing: true }));
    manager.onResume(() => Object.assign(this, { isPausing: false }));
  }

  override start(): void {
    this.#manager?.start({ duration: LONGEST_SECONDS });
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
