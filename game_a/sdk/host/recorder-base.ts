/** For hosts without a screen recorder. */
export class RecorderBase {
  isSupport = false;

  init(): void {
    this.isSupport = false;
    console.log("Recorder init");
  }

  start(): void {
    console.log("Recorder start");
  }

  stop(): void {
    console.log("Recorder stop");
  }

  pause(): void {
    console.log("Recorder pause");
  }

  resume(): void {
    console.log("Recorder resume");
  }

  /** Returns the id of the shared video, or an empty string if none was shared. */
  async shareVideo(_topics?: string[]): Promise<string> {
    return "";
  }

  navigateToVideo(_video?: unknown): void {
    console.log("当前平台不支持");
  }
}
