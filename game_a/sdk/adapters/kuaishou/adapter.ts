// @unseen: these texts are for the log.
import type { PlatformConfigBlock } from "../../host/config";
import type { LoginCode } from "../../host/platform-adapter";
import { answerOf } from "../shared/answer-of";
import { HostAdapter } from "../shared/host-adapter";
import { loginCode } from "../shared/login-code";
import { MiniGameAds } from "../shared/mini-game-ads";
import type { Kuaishou } from "./api";
import { KuaishouRecorder } from "./recorder";

const HAS_NO_SHORTCUTS = -10005;

interface ShortcutError {
  code?: number;
  msg?: string;
}

export class KuaishouAdapter extends HostAdapter<Kuaishou> {
  constructor() {
    super("ks");
  }

  override init(config: PlatformConfigBlock): void {
    this.setUp(config, new MiniGameAds(this.base), new KuaishouRecorder(this.base));
    this.followHost();
    this.recorder.init();
  }

  override login(): Promise<LoginCode> {
    return loginCode(this.base, "ks");
  }

  override Vibrate(isLong = false): void {
    if (isLong) this.base.vibrateLong();
    else this.base.vibrateShort({ type: "light", success: () => console.log("vibrateShort") });
  }

  override reportEvent(): void {}

  /** Returns true on hosts without shortcuts, so that the player isn't asked to create one. */
  override async hasShortcutInstalled(): Promise<boolean> {
    try {
      const { installed } = await answerOf<{ installed?: boolean }>((on) => this.base.checkShortcut(on));
      return Boolean(installed);
    } catch (error) {
      return logShortcutError("检查快捷方式失败", error as ShortcutError) === HAS_NO_SHORTCUTS;
    }
  }

  override async createShortcut(): Promise<boolean> {
    try {
      await answerOf((on) => this.base.addShortcut(on));
      return true;
    } catch (error) {
      logShortcutError("添加桌面失败", error as ShortcutError);
      return false;
    }
  }
}

function logShortcutError(text: string, error?: ShortcutError): number | undefined {
  console.log(error?.code === HAS_NO_SHORTCUTS ? "暂不支持该功能" : text, error?.msg);
  return error?.code;
}
