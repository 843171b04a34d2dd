import type { HostPage } from "../host";
import { firstOnly } from "../requests";

interface Waiting {
  ad: HostPage;
  loaded: Promise<unknown>;
  /** Resolves to true if the player closed it, and to false if it failed. */
  ended: Promise<boolean>;
}

/** Each interstitial can be shown once. When one is closed, the next is created. */
export class WxInterstitial {
  #next?: Waiting;

  constructor(private readonly create: () => HostPage) {}

  show(done?: (wasShown: boolean) => unknown): void {
    const { ad, loaded, ended } = this.#next ?? this.#prepare();
    this.#next = undefined;
    const end = firstOnly((wasShown: boolean) => {
      done?.(wasShown);
      ad.destroy();
      if (wasShown) this.#next ??= this.#prepare();
    });
    ended.then(end);
    loaded
      .then(() => ad.show())
      .then(() => console.log("展示成功"))
      .catch((error) => {
        console.log(error);
        end(false);
      });
  }

  #prepare(): Waiting {
    const ad = this.create();
    const loaded = new Promise<void>((done) => ad.onLoad(done));
    const ended = new Promise<boolean>((done) => {
      ad.onClose(() => done(true));
      ad.onError((error) => {
        console.log(error);
        done(false);
      });
    });
    return { ad, loaded, ended };
  }
}
