import type { PlatformConfigBlock } from "../../host/config";
import { MiniGameAdapter } from "../shared/mini-game-adapter";
import type { QuickGameAds } from "./ads";
import type { QuickGame } from "./api";

/** Base of the adapters for hosts with an object `qg`. */
export abstract class QuickGameAdapter<Api extends QuickGame> extends MiniGameAdapter<Api> {
  constructor() {
    super("qg");
  }

  protected abstract makeAds(): QuickGameAds<Api>;

  override init(config: PlatformConfigBlock): void {
    this.setUp(config, this.makeAds());
    this.followHost();
  }

  /** These hosts' indicator knows no mask. */
  override showLoading(title?: string): void {
    super.showLoading(title);
  }

  override reportEvent(): void {}

  override exitGame(): void {
    this.base.exitApplication({});
  }
}
