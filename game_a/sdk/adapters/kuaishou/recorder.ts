// @unseen: these texts are for the log.
import { RecorderBase } from "../../host/recorder-base";
import type { GameRecorder, Kuaishou } from "./api";

export class KuaishouRecorder extends RecorderBase {
  isPausing = false;
  /** The id of the last successful recording. */
  videoID = "";
  #manager?: GameRecorder;

  constructor(readonly base: Kuaishou) {
    super();
  }

  override init(): void {
    const manager = this.base.getGameRecorder?.();
    this.isSupport = Boolean(manager);
    this.#manager = manager;
    for (const event of ["start", "error", "abort"]) manager?.on(event, (value) => console.log("录屏", event, value));
    manager?.on("stop", (event) => {
      console.log(event?.videoID ? "录屏停止，录制成功" : "录屏停止，录制失败", event?.videoID);
      this.videoID = event?.videoID || this.videoID;
    });
    manager?.on("pause", () => {
      this.isPausing = true;
    });
    manager?.on("resume", () => {
      this.isPausing = false;
    });
  }

  override start(): void {
    this.#manager?.start();
  }

  override stop(): void {
    this.#manager?.stop();
  }

  override pause(): void {
    if (!this.isPausing) this.#manager?.pause();
  }

  override resume(): void {
    if (this.isPausing) this.#manager?.resume();
  }

  /** Returns "success" instead of an id, since the host doesn't report one for published videos. */
  override async shareVideo(): Promise<string> {
    const { videoID: video } = this;
    const manager = this.#manager;
    if (!manager || !video) {
      console.log("无视频可以分享");
      return "";
    }
    const error = await new Promise<unknown>((callback) => manager.publishVideo({ video, callback }));
    console.log(error ? `分享录屏失败: ${JSON.stringify(error)}` : "分享录屏成功");
    return error ? "" : "success";
  }

  override navigateToVideo(): void {}
}
