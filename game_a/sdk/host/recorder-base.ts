/** The screen recorder of a host that has none. */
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

  /** Returns the id of the shared video; empty when nothing was shared. */
  async shareVideo(_topics?: string[]): Promise<string> {
    return "";
  }

  navigateToVideo(_video?: unknown): void {
    console.log("当前平台不支持");
  }
}
