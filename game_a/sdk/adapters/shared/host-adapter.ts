import { guard } from "#engine/events";
import { page } from "#engine/page";
import { PlatformAdapter } from "../../host/platform-adapter";
import type { HostWithShows, ShowEvent } from "./mini-game-api";

/** Pauses the game while the host has it in the background. */
export abstract class HostAdapter<Api extends object> extends PlatformAdapter {
  readonly base: Api;
  /** Whether the game has been shown yet. */
  inited = false;

  constructor(readonly objectName: string) {
    super();
    this.base = page.global<Api>(objectName)!;
  }

  onShow(event?: ShowEvent): void {
    console.log(`${this.objectName} OnShow`, event);
    page.report(false);
    if (!this.inited) this.checkUpdate();
    this.inited = true;
  }

  onHide(event?: unknown): void {
    console.log(`${this.objectName} OnHide`, event);
    page.report(true);
  }

  /** Called when the game is first shown. Does nothing by default, since some hosts update games themselves. */
  checkUpdate(): void {}

  /** Call this first, since old clients may lack what `init` needs next. */
  protected followHost(this: HostAdapter<HostWithShows>): void {
    guard(() => {
      // In this order: a game that is only told when it's hidden would never go on.
      this.base.onShow((event) => this.onShow(event));
      this.base.onHide((event) => this.onHide(event));
    });
  }
}
