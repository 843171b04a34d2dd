import type { PlatformConfigBlock } from "../../host/config";
import { MiniGameAdapter } from "../shared/mini-game-adapter";
import type { QuickGameAds } from "./ads";
import type { QuickGame } from "./api";

/** What the hosts with an object `qg` have in common. */
export abstract class QuickGameAdapter<Api extends QuickGame> extends MiniGameAdapter<Api> {
  constructor() {
    super("qg");
  }

  protected abstract makeAds(): QuickGameAds<Api>;

  override init(config: PlatformConfigBlock): void {
    this.setUp(config, this.makeAds());
    this.followHost();
  }

  override showLoading(title?: string): void {
    super.showLoading(title);
  }

  override reportEvent(): void {}

  override exitGame(): void {
    this.base.exitApplication({});
  }
}
