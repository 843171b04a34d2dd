import { AppPlatform } from "./app-platform";
import { SETTINGS } from "./settings";

interface MediaRecorder {
  onStart(listener: () => void): void;
  onStop(listener: (result: { videoID?: string }) => void): void;
  onError(listener: (error: unknown) => void): void;
  onPause(listener: () => void): void;
  onResume(listener: () => void): void;
  start(): void;
  stop(): void;
  pause(): void;
  resume(): void;
  publishVideo(request: { video: string | null; mouldId: string | null }, done: (error?: unknown) => void): void;
}

/** Records the screen on the Kuaishou host, and publishes the last recording. Does nothing without a recorder. */
export class KsRecorder {
  /** Id of the text that is published with a recording. */
  static readonly adMoudleId = SETTINGS.ksRecordingTextId || null;
  /** Id of the last completed recording. */
  static recordVideoID: string | null = null;
  /** False after the host has failed to provide a recorder. */
  static isCanRecord = true;

  static #recorder: MediaRecorder | null = null;

  static createRecord_vabri(): void {
    if (!AppPlatform.is_KS_vabri()) return;
    const ks = AppPlatform.object<{ createMediaRecorder(): MediaRecorder | null }>();
    const recorder = ks?.createMediaRecorder() ?? null;
    KsRecorder.#recorder = recorder;
    KsRecorder.isCanRecord = recorder !== null;
    if (!recorder) {
      console.log("该版本不支持录屏!");
      return;
    }
    recorder.onStart(() => console.log("录频开始成功"));
    recorder.onStop((result) => {
      KsRecorder.recordVideoID = result.videoID ?? null;
      console.log(`录频停止成功 ${JSON.stringify(result)} `);
    });
    recorder.onError((error) => console.log(`录频过程中发生错误 ${JSON.stringify(error)} `));
    recorder.onPause(() => console.log("暂停录制成功!"));
    recorder.onResume(() => console.log("恢复录制成功!"));
  }

  /** Stops a recording that is still running. */
  static startRecord_vabri(): void {
    KsRecorder.stopRecord_vabri();
    if (!KsRecorder.#recorder) KsRecorder.createRecord_vabri();
    KsRecorder.#recorder?.start();
  }

  static stopRecord_vabri(): void {
    KsRecorder.#recorder?.stop();
  }

  static pauseRecord_vabri(): void {
    KsRecorder.#recorder?.pause();
  }

  static resumeRecord_vabri(): void {
    KsRecorder.#recorder?.resume();
  }

  static shareRecord_vabri(onSuccess?: () => void, onFail?: () => void): void {
    const { recordVideoID: video, adMoudleId: mouldId } = KsRecorder;
    KsRecorder.#recorder?.publishVideo({ video, mouldId }, (error) => {
      console.log(error ? `分享录屏失败: ${JSON.stringify(error)}` : "分享录屏成功");
      if (error) onFail?.();
      else onSuccess?.();
    });
  }
}
