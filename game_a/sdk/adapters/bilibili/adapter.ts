import { guard } from "#engine/events";
import type { PlatformConfigBlock } from "../../host/config";
import type { LoginCode } from "../../host/platform-adapter";
import { answerOr, succeeds } from "../shared/answer-of";
import { checkUpdate } from "../shared/check-update";
import { loginCode } from "../shared/login-code";
import { MiniGameAdapter } from "../shared/mini-game-adapter";
import type { ShowEvent } from "../shared/mini-game-api";
import { shareGame } from "../shared/share-game";
import { BilibiliAds } from "./ads";
import type { Bilibili } from "./api";

export class BilibiliAdapter extends MiniGameAdapter<Bilibili> {
  override readonly hasSidebar = true;

  constructor() {
    super("bl");
  }

  override init(config: PlatformConfigBlock): void {
    this.setUp(config, new BilibiliAds(this.base));
    this.followHost();
    this.enterScene = `${this.base.getLaunchOptionsSync().scene ?? ""}`;
    this.base.setKeepScreenOn({ keepScreenOn: true });
  }

  override onShow(event: ShowEvent = {}): void {
    // Set this first, since the game's own listeners may read it.
    this.enterScene = `${event.scene ?? ""}`;
    super.onShow(event);
  }

  override checkUpdate(): void {
    checkUpdate(this.base);
  }

  override login(): Promise<LoginCode> {
    return loginCode(this.base, "bl");
  }

  override reportEvent(name: string, properties?: object): void {
    guard(() => this.base.reportEvent?.(name, properties));
  }

  override async shareAppMessage(imageUrl = ""): Promise<boolean> {
    shareGame(this.base, imageUrl);
    return true;
  }

  override createShortcut(): Promise<boolean> {
    return succeeds("addShortcut", (on) => this.base.addShortcut(on));
  }

  override async hasShortcutInstalled(): Promise<boolean> {
    type Answer = { status?: boolean };
    return Boolean((await answerOr<Answer>({}, "checkShortcut", (on) => this.base.checkShortcut(on))).status);
  }

  override async navToSidebar(callback?: (isVisited: boolean) => void): Promise<void> {
    callback?.(await succeeds("sidebar", (on) => this.base.navigateToScene({ scene: "sidebar", ...on })));
  }
}
