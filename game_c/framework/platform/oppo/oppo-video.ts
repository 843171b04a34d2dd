import { limitAd } from "#engine/page";
import type { HostError, HostVideo } from "../host";
import type { VideoRequest } from "../requests";

const TOO_SOON: Record<number, string> = {
  [-3]: "激励广告加载失败---调用太频繁",
  [-4]: "激励广告加载失败--- 一分钟内不能重复加载",
};
const WRONG_SOURCE = 30008;

/** The host's only rewarded video, which starts loading when it is created. Each request gets one result. */
export class OppoVideo {
  #request?: VideoRequest;
  #cancelLimit?: () => void;
  #phase: "new" | "empty" | "awaited" | "loaded" = "new";

  constructor(private readonly ad: HostVideo) {
    ad.onLoad(() => this.#onLoaded());
    ad.onError((error) => this.#onError(error));
    ad.onClose((closed) => this.#onClosed(Boolean(closed?.isEnded)));
  }

  show(request: VideoRequest): void {
    const phase = this.#phase;
    this.#cancelLimit?.();
    this.#cancelLimit = limitAd(() => this.#onError());
    this.#request = request;
    this.#phase = "awaited";
    if (phase === "loaded") this.#onLoaded();
    else if (phase !== "new") this.ad.load()?.catch((error) => this.#onError(error));
  }

  #onLoaded(): void {
    const isAwaited = this.#phase === "awaited";
    this.#phase = isAwaited ? "empty" : "loaded";
    if (!isAwaited) return;
    this.#request?.before?.();
    Promise.resolve(this.ad.show()).catch((error) => this.#onError(error));
  }

  #onClosed(isEnded: boolean): void {
    const { success, fail, complete } = this.#take();
    (isEnded ? success : fail)?.();
    complete?.();
  }

  #onError({ errCode = 0 }: HostError = {}): void {
    const { empty, error } = this.#take();
    const refusal =
      errCode === WRONG_SOURCE
        ? "激励广告加载失败--- 当前启动来源不支持激励视频广告，请选择其他激励策略"
        : "激励广告展示失败 default";
    this.#phase = "empty";
    console.log(TOO_SOON[errCode] ?? refusal);
    (TOO_SOON[errCode] ? empty : error)?.();
  }

  #take(): VideoRequest {
    this.#cancelLimit?.();
    const request = this.#request ?? {};
    this.#request = undefined;
    return request;
  }
}
