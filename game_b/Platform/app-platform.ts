import { host, page } from "#engine/page";
import { clock } from "#engine/time";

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

const MAX_LOGIN_MS = 10_000;

/** The host app in which the page runs. In a browser all `is_…` checks return false. */
export class AppPlatform {
  static is_TT_GAME_vabri = () => host.object === "tt";
  static is_KS_vabri = () => host.object === "ks";
  static is_WECHAT_GAME_vabri = () => host.object === "wx";

  /** The host's global object. */
  static object<Api>(): Api | undefined {
    return host.object ? page.global<Api>(host.object) : undefined;
  }

  /** Resolves with the login code, with null after a failure, and with "" if the host doesn't answer. */
  static loginPlatform_vabri(): Promise<string | null> {
    return new Promise((answer) => {
      const api = AppPlatform.object<HostObject>();
      if (!api?.login) return answer(null);
      clock.after(MAX_LOGIN_MS, () => answer(""));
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
