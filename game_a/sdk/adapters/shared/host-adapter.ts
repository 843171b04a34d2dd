import { page } from "#engine/page";
import { pauses } from "../../host/pauses";
import { PlatformAdapter } from "../../host/platform-adapter";
import type { ShowEvent } from "./mini-game-api";

export interface HostWithShows {
  onShow(listener: (event: ShowEvent) => void): void;
  onHide(listener: (event: unknown) => void): void;
}

/** Lets the game rest while the host keeps it in the background. */
export abstract class HostAdapter<Api extends HostWithShows> extends PlatformAdapter {
  /** Whether the host has shown the game yet. */
  inited = false;

  constructor(readonly base: Api) {
    super();
  }

  onShow(_event?: ShowEvent): void {
    pauses.end("hidden");
    page.emit("shown");
    this.inited = true;
  }

  onHide(_event?: unknown): void {
    pauses.begin("hidden");
    page.emit("hidden");
  }

  protected followHost(): void {
    this.base.onShow((event) => this.onShow(event));
    this.base.onHide((event) => this.onHide(event));
  }
}
