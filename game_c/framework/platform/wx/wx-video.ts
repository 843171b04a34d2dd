import type { HostVideo } from "../host";
import type { VideoRequest } from "../requests";

/** The host's only rewarded video. Only the latest request gets a result, and only one. */
export class WxVideo {
  #request?: VideoRequest;
  #isLoaded = false;

  constructor(private readonly ad: HostVideo) {
    ad.onError((error) => this.#fail(error));
    ad.onClose((closed) => this.#end(Boolean(closed?.isEnded)));
  }

  /** After the first load the host loads further videos automatically, until an error occurs. */
  async show(request: VideoRequest): Promise<void> {
    this.#request = request;
    try {
      if (!this.#isLoaded) await this.ad.load();
      this.#isLoaded = true;
      if (this.#request !== request || request.isWanted?.() === false) return;
      await this.ad.show();
      request.shown?.();
    } catch (error) {
      if (this.#request === request) this.#fail(error);
    }
  }

  #end(isEnded: boolean): void {
    const { complete, success, fail } = this.#take();
    complete?.(isEnded);
    (isEnded ? success : fail)?.();
  }

  #fail(error: unknown): void {
    console.log(error);
    this.#isLoaded = false;
    this.#take().error?.(JSON.stringify(error));
  }

  #take(): VideoRequest {
    const request = this.#request ?? {};
    this.#request = undefined;
    return request;
  }
}
