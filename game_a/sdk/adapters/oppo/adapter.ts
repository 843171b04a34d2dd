import type { PlatformConfigBlock } from "../../host/config";
import { QuickGameAdapter } from "../quick-game/adapter";
import { answerOr, succeeds } from "../shared/answer-of";
import { OppoAds } from "./ads";
import type { Oppo } from "./api";

export class OppoAdapter extends QuickGameAdapter<Oppo> {
  protected override makeAds(): OppoAds {
    return new OppoAds(this.base);
  }

  override init(config: PlatformConfigBlock): void {
    super.init(config);
    this.base.reportMonitor("game_scene", 0);
  }

  /** Returns false only for an explicit "no", which the host may express in several ways. */
  override async hasShortcutInstalled(): Promise<boolean> {
    const answer = await answerOr<unknown>(false, "hasShortcutInstalled", (on) => this.base.hasShortcutInstalled(on));
    return Number(answer ?? true) !== 0;
  }

  /** Returns whether this call has created the shortcut. */
  override async createShortcut(): Promise<boolean> {
    if (await this.hasShortcutInstalled()) return false;
    return succeeds("installShortcut", (on) => this.base.installShortcut(on));
  }
}
