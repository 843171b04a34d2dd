/*
 * Runs one rewarded video through its phases and tells the latest request what happened. `show`
 * marks the request as awaited and either shows a loaded video, waits for the load in progress or
 * starts one. After a video is closed the next is loaded in advance, so a later `show` may find it
 * ready.
 */
import type { HostError, HostVideo } from "../host";
import type { VideoRequest } from "../requests";

const TOO_SOON: Record<number, string> = {
  [-3]: "激励广告加载失败---调用太频繁",
  [-4]: "激励广告加载失败--- 一分钟内不能重复加载",
};
const WRONG_SOURCE = 30008;

/**
 * The host's only rewarded video, which starts loading when it is created. Its events are reported to the latest
 * request.
 */
export class OppoVideo {
  #request: VideoRequest = {};
  #phase: "loading" | "empty" | "awaited" | "loaded" = "loading";

  constructor(private readonly ad: HostVideo) {
    ad.onLoad(() => this.#onLoaded());
    ad.onError((error) => this.#onError(error));
    ad.onClose((closed) => this.#onClosed(Boolean(closed?.isEnded)));
  }

  show(request: VideoRequest): void {
    const phase = this.#phase;
    this.#request = request;
    this.#phase = "awaited";
    if (phase === "loaded") this.#onLoaded();
    else if (phase !== "loading") this.#load();
  }

  async #onLoaded(): Promise<void> {
    const request = this.#request;
    const isAwaited = this.#phase === "awaited";
    const isWanted = isAwaited && request.isWanted?.() !== false;
    // An unwanted video stays loaded for the next request. Otherwise the phase becomes empty
    // before the ad is shown, so if that fails, `#onError` doesn't call `refused` and the catch
    // block calls it once.
    this.#phase = isWanted ? "empty" : "loaded";
    if (!isWanted) {
      if (isAwaited) request.refused?.();
      return;
    }
    try {
      request.before?.();
      await this.ad.show();
      request.shown?.();
    } catch (error) {
      if (this.#request === request) this.#onError(error as HostError);
      request.refused?.();
    }
  }

  #load(): void {
    this.ad.load()?.catch((error) => this.#onError(error));
  }

  /** Loads the next video in advance. */
  #onClosed(isEnded: boolean): void {
    // Set before the callbacks run, so that a `show` from one of them waits for this load instead
    // of starting another.
    this.#phase = "loading";
    this.#load();
    const { success, fail, complete } = this.#request;
    (isEnded ? success : fail)?.();
    complete?.();
  }

  /**
   * With code -3 while a request waits, `refused` is called, then `empty`. With codes other than
   * -3 and -4, `error` takes the place of `empty`.
   */
  #onError({ errCode = 0 }: HostError = {}): void {
    const { empty, error, refused } = this.#request;
    const refusal =
      errCode === WRONG_SOURCE
        ? "激励广告加载失败--- 当前启动来源不支持激励视频广告，请选择其他激励策略"
        : "激励广告展示失败 default";
    if (this.#phase === "awaited") refused?.();
    this.#phase = "empty";
    console.log(TOO_SOON[errCode] ?? refusal);
    (TOO_SOON[errCode] ? empty : error)?.();
  }
}
