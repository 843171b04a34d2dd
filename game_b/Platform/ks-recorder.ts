/** The host's recorder of the screen. */
export interface MediaRecorder {
  onStop(listener: (result: { videoID?: string }) => void): void;
  onError(listener: (error: unknown) => void): void;
  start(): void;
  stop(): void;
  pause(): void;
  resume(): void;
  publishVideo(request: { video: string | null; mouldId: string | null }, done: (error?: unknown) => void): void;
}

/** Records the screen, and publishes the last recording. Without a recorder it does nothing. */
export class KsRecorder {
  /** Of the last recording that was stopped. */
  videoId: string | null = null;
  /** Of the text that is published with a recording. */
  mouldId: string | null = null;
  /** False once the host had none to give. */
  isCanRecord = true;

  #recorder: MediaRecorder | null = null;

  constructor(private readonly make: () => MediaRecorder | null) {}

  /** A recording that runs is stopped first. */
  start(): void {
    this.stop();
    this.#recorder ??= this.#create();
    this.#recorder?.start();
  }

  stop(): void {
    this.#recorder?.stop();
  }

  pause(): void {
    this.#recorder?.pause();
  }

  resume(): void {
    this.#recorder?.resume();
  }

  share(onSuccess?: () => void, onFail?: () => void): void {
    this.#recorder?.publishVideo({ video: this.videoId, mouldId: this.mouldId }, (error) => {
      if (error) console.log(`分享录屏失败: ${JSON.stringify(error)}`);
      if (error) onFail?.();
      else onSuccess?.();
    });
  }

  #create(): MediaRecorder | null {
    const recorder = this.make();
    this.isCanRecord = recorder !== null;
    if (!recorder) console.log("该版本不支持录屏!");
    recorder?.onStop(({ videoID = null }) => {
      this.videoId = videoID;
    });
    recorder?.onError((error) => console.log(`录频过程中发生错误 ${JSON.stringify(error)}`));
    return recorder;
  }
}
