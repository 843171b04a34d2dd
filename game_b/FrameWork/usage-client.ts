import { http } from "#engine/page";
import { clock } from "#engine/time";
import { SETTINGS } from "../Platform/settings";

/** Reports how the game is used, each event at once. Without a receiver in the settings it is silent. */
export class UsageClient {
  #account?: string;

  start(account?: string): void {
    this.#account = account;
  }

  track(event: string, properties: Record<string, unknown>): void {
    const { analytics, analyticsProject: project } = SETTINGS;
    if (analytics) http.post(analytics, { project, account: this.#account, time: clock.wallTime, event, properties });
  }
}
