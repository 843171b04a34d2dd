import { http } from "#engine/page";
import { clock } from "#engine/time";
import { SETTINGS } from "../Platform/settings";

/** Sends usage statistics, each event immediately. Does nothing if the settings contain no server. */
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
