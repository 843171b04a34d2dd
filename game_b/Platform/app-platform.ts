import { type HostId, host, page } from "#engine/page";

export interface LaunchOptions {
  scene?: string;
  query?: Record<string, string>;
}

/** What this game uses of the object that every mini-game host puts on the page. */
interface HostObject {
  login?(request: { success(result: { code?: string }): void; fail(error: unknown): void }): void;
  getLaunchOptionsSync?(): LaunchOptions;
  getUpdateManager?(): { onUpdateReady?(listener: () => void): void; applyUpdate(): void };
}

const OBJECTS: Partial<Record<HostId, string>> = {
  BYTEDANCE_MINI_GAME: "tt",
  KUAISHOU_MINI_GAME: "ks",
  WECHAT_GAME: "wx",
  QQ_MINI_GAME: "qq",
  OPPO_MINI_GAME: "qg",
  VIVO_MINI_GAME: "qg",
};

/** The host around the page. In a browser all tests are false. */
export class AppPlatform {
  static is_TT_GAME_vabri = () => host.id === "BYTEDANCE_MINI_GAME";
  static is_KS_vabri = () => host.id === "KUAISHOU_MINI_GAME";
  static is_WECHAT_GAME_vabri = () => host.id === "WECHAT_GAME";

  /** The host's own object. */
  static object<Api>(): Api | undefined {
    const name = OBJECTS[host.id];
    return name === undefined ? undefined : page.global<Api>(name);
  }

  /** The login code, or null after a failure. */
  static loginPlatform_vabri(): Promise<string | null> {
    return new Promise((answer) => {
      const api = AppPlatform.object<HostObject>();
      if (!api?.login) return answer(null);
      api.login({ success: ({ code = "" }) => answer(code), fail: () => answer(null) });
    });
  }

  /** A newer package is used from now on. */
  static checkUpdate_vabri(): void {
    const updates = AppPlatform.object<HostObject>()?.getUpdateManager?.();
    updates?.onUpdateReady?.(() => updates.applyUpdate());
  }

  static getLaunchOptionsSync_vabri(): LaunchOptions {
    return AppPlatform.object<HostObject>()?.getLaunchOptionsSync?.() ?? {};
  }
}
