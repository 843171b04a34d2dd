import type { HostVideo } from "../host";
import { firstOnly, type VideoRequest } from "../requests";

/** The host's only rewarded video. Its events are reported to the latest request. */
export class WxVideo {
  #request: VideoRequest = {};
  #isLoaded = false;

  constructor(private readonly ad: HostVideo) {
    ad.onError((error) => this.#fail(error));
    ad.onClose((closed) => this.#end(Boolean(closed?.isEnded)));
  }

  /** After the first load the host loads further videos automatically, until an error occurs. */
  async show(options: VideoRequest): Promise<void> {
    const request = { ...options, error: firstOnly(options.error) };
    const { isWanted, shown, refused } = request;
    this.#request = request;
    try {
      if (!this.#isLoaded) await this.ad.load();
      this.#isLoaded = true;
      if (isWanted?.() === false) {
        refused?.();
        return;
      }
      await this.ad.show();
      shown?.();
    } catch (error) {
      if (this.#request === request) this.#fail(error);
      refused?.();
    }
  }

  #end(isEnded: boolean): void {
    const { complete, success, fail } = this.#request;
    complete?.(isEnded);
    (isEnded ? success : fail)?.();
  }

  #fail(error: unknown): void {
    console.log(error);
    this.#isLoaded = false;
    this.#request.error?.(JSON.stringify(error));
  }
}
