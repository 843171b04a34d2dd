import { guard } from "#engine/events";
import { page } from "#engine/page";
import { AppPlatform } from "./app-platform";
import { KsRecorder } from "./ks-recorder";
import { SETTINGS } from "./settings";

interface Answer<Result = unknown> {
  success(result: Result): void;
  fail(error: unknown): void;
}

interface VideoAd {
  onReward(listener: () => void): void;
  onClose(listener: () => void): void;
  show(answer: Answer): void;
}

interface Kuaishou {
  init(request: { appId: string }): void;
  readyGo(): void;
  login(answer: Answer<{ code: string }>): void;
  isSupport(feature: string): boolean;
  loadSubpackage(request: { name: string } & Answer): {
    onProgressUpdate?(listener: (progress: unknown) => void): void;
  };
  createRewardedVideoAd(request: { adUnitId: string }): VideoAd | null;
  onHide(listener: () => void): void;
  onShow(listener: () => void): void;
  getLocation(answer: Answer<{ province: string; city: string }>): void;
}

/** API of the Kuaishou host. On other hosts it does nothing, except that videos count as watched immediately. */
export class KSAPI extends KsRecorder {
  static readonly App_ID = SETTINGS.ksAppId;
  static readonly adUnitId = SETTINGS.ksVideoAdId;
  /** Province and city. Null until the host has replied. */
  static location: string | null = null;

  static readonly #known = new WeakSet<VideoAd>();
  static #onClose?: (played: boolean) => void;
  static #onReward?: (played: boolean) => void;
  static #isPlayed = false;

  static init_vabri(): void {
    guard(() => api()?.init({ appId: KSAPI.App_ID }));
  }

  static readyGo_vabri(): void {
    api()?.readyGo();
  }

  static login_vabri(onSuccess: (code: string) => void, onFail: (error: unknown) => void): void {
    const success = ({ code }: { code: string }) => {
      console.log("登录成功");
      onSuccess(code);
    };
    const fail = (error: unknown) => {
      console.log(`登录失败${JSON.stringify(error)}`);
      onFail(error);
    };
    api()?.login({ success, fail });
  }

  /** If the host doesn't support subpackages, the script is already available and only has to be run. */
  static loadSubPackage_vabri(
    name: string,
    onSuccess: (result?: unknown) => void,
    onFail: (error: unknown) => void,
    onProgress: (progress: unknown) => void,
  ): void {
    const ks = api();
    if (ks?.isSupport("loadSubpackage")) {
      const fail = (error: unknown) => {
        console.log(error);
        onFail(error);
      };
      ks.loadSubpackage({ name, success: onSuccess, fail }).onProgressUpdate?.(onProgress);
      return;
    }
    page.global<(path: string) => void>("require")?.(`${name}/main`);
    onSuccess();
  }

  static showRewardedVideoAd_vabri(
    onClose: (played: boolean) => void,
    onFail: () => void,
    onReward: (played?: boolean) => void,
  ): void {
    const ks = api();
    if (!ks) {
      onReward();
      return;
    }
    KSAPI.#onClose = onClose;
    KSAPI.#onReward = onReward;
    KSAPI.#isPlayed = false;
    const ad = ks.createRewardedVideoAd({ adUnitId: KSAPI.adUnitId });
    if (!ad) {
      console.log("激励视频播放失败!");
      onFail();
      return;
    }
    KSAPI.#listenTo(ad);
    const success = () => {
      console.log("激励视频播放成功");
      KSAPI.#isPlayed = true;
    };
    const fail = (error: unknown) => {
      console.log(`激励视频播放失败: ${JSON.stringify(error)}`);
      onFail();
    };
    ad.show({ success, fail });
  }

  static onHide_vabri(listener: () => void): void {
    api()?.onHide(listener);
  }

  static onShow_vabri(listener: () => void): void {
    api()?.onShow(listener);
  }

  static getLocation_vabri(): void {
    const success = ({ province, city }: { province: string; city: string }) => {
      console.log("获取地理位置成功");
      KSAPI.location = province + city;
    };
    api()?.getLocation({ success, fail: (error) => console.log(`获取地理位置失败:${JSON.stringify(error)}`) });
  }

  /** The host may return an ad that it created before, which already has listeners. */
  static #listenTo(ad: VideoAd): void {
    if (KSAPI.#known.has(ad)) return;
    KSAPI.#known.add(ad);
    ad.onReward(() => KSAPI.#onReward?.(KSAPI.#isPlayed));
    ad.onClose(() => KSAPI.#onClose?.(false));
  }
}

function api(): Kuaishou | undefined {
  return AppPlatform.is_KS_vabri() ? AppPlatform.object<Kuaishou>() : undefined;
}
