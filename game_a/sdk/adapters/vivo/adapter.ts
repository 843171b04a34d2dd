import type { PlatformConfigBlock } from "../../host/config";
import type { LoginCode } from "../../host/platform-adapter";
import { QuickGameAdapter } from "../quick-game/adapter";
import { answerOr, succeeds } from "../shared/answer-of";
import { VivoAds } from "./ads";
import type { SystemInfo, Vivo } from "./api";

/** Hosts from this version on require a login call after the start. Its result isn't used. */
const FIRST_VERSION_WITH_LOGIN = 1053;

export class VivoAdapter extends QuickGameAdapter<Vivo> {
  systemInfo = this.base.getSystemInfoSync();

  protected override makeAds(): VivoAds {
    return new VivoAds(this.base, () => this.systemInfo.screenHeight);
  }

  override init(config: PlatformConfigBlock): void {
    super.init(config);
    this.#loginAfterStart();
  }

  /** Returns the host's whole response, not only the code. */
  override async login(): Promise<LoginCode> {
    return (await answerOr<unknown>(null, "login", (on) => this.base.login(on))) as LoginCode;
  }

  override async hasShortcutInstalled(): Promise<boolean> {
    return Boolean(await answerOr<unknown>(false, "hasShortcutInstalled", (on) => this.base.hasShortcutInstalled(on)));
  }

  override createShortcut(): Promise<boolean> {
    return succeeds("installShortcut", (on) => this.base.installShortcut(on));
  }

  async #loginAfterStart(): Promise<void> {
    const info = await answerOr<SystemInfo | null>(null, "getSystemInfo", (on) => this.base.getSystemInfo(on));
    if (!info) return;
    this.systemInfo = info;
    if (info.platformVersionCode >= FIRST_VERSION_WITH_LOGIN) await this.login();
  }
}
