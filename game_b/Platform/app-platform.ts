import { type HostId, host, page } from "#engine/page";

export interface LaunchOptions {
  scene?: string;
  query?: Record<string, string>;
}

/** The part of the host's API that this game uses. All mini-game hosts provide it as a global object. */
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

/** The host app in which the page runs. In a browser all `is_…` checks return false. */
export class AppPlatform {
  static is_TT_GAME_vabri = () => host.id === "BYTEDANCE_MINI_GAME";
  static is_KS_vabri = () => host.id === "KUAISHOU_MINI_GAME";
  static is_WECHAT_GAME_vabri = () => host.id === "WECHAT_GAME";

  /** The host's global object. */
  static object<Api>(): Api | undefined {
    const name = OBJECTS[host.id];
    return name === undefined ? undefined : page.global<Api>(name);
  }

  /** Resolves with the login code, or with null after a failure. */
  static loginPlatform_vabri(): Promise<string | null> {
    return new Promise((answer) => {
      const api = AppPlatform.object<HostObject>();
      if (!api?.login) return answer(null);
      api.login({ success: ({ code = "" }) => answer(code), fail: () => answer(null) });
    });
  }

  /** Applies a new version as soon as the host has downloaded it. */
  static checkUpdate_vabri(): void {
    const updates = AppPlatform.object<HostObject>()?.getUpdateManager?.();
    updates?.onUpdateReady?.(() => updates.applyUpdate());
  }

  static getLaunchOptionsSync_vabri(): LaunchOptions {
    return AppPlatform.object<HostObject>()?.getLaunchOptionsSync?.() ?? {};
  }
}
