import { page } from "#engine/page";
import { clock } from "#engine/time";
import { post, type Reply } from "../account/requests";
import { sdkSettings } from "../settings";
import type { Properties } from "./data-sdk";

/** Data with which the service can tell the host which ad brought the player. */
export interface Attribution {
  actionSetId?: number;
  secret?: string;
  appId: string;
  silentDays: number;
  onFail(): void;
  onComplete(): void;
}

interface Settings {
  token: string;
  clientId: string;
  name: string;
  attribution?: Attribution;
}

/** Sends each report as JSON to the analytics service; its kind determines the path of the URL. */
export class UsageClient {
  constructor(private readonly settings: Settings) {}

  start(): void {
    this.track("app_launch");
    page.on("shown", () => this.track("app_show"));
    page.on("hidden", () => this.track("app_hide"));
    if (this.settings.attribution) this.#attribute(this.settings.attribution);
  }

  register(player: { name: string; version: number; openId: string; syncAttribution: boolean }): Promise<Reply> {
    return this.#report("player", player);
  }

  track(event: string, properties: Properties = {}): void {
    this.#report("event", { event, properties });
  }

  adShown(kind: string, adUnitId: string, properties: Properties): void {
    this.#report("ad-show", { kind, adUnitId, properties });
  }

  setUser(properties: Properties): void {
    this.#report("user/set", properties);
  }

  addToUser(amounts: Record<string, number>): void {
    this.#report("user/add", amounts);
  }

  async #attribute({ onFail, onComplete, ...attribution }: Attribution): Promise<void> {
    const { ok } = await this.#report("attribution", attribution);
    if (!ok) onFail();
    onComplete();
  }

  #report(path: string, data: object): Promise<Reply> {
    const { token, clientId, name } = this.settings;
    return post(`${sdkSettings.analyticsUrl}/usage/${path}`, { token, clientId, name, time: clock.wallTime, data });
  }
}
