import { type HostId, host, storage } from "#engine/page";
import { platform } from "../facades";
import type { PlatformConfigBlock } from "../host/config";
import { DataSdk, type Properties } from "./data-sdk";
import { type Attribution, UsageClient } from "./usage-client";

const HOSTS_WITH_EVENTS: HostId[] = ["WECHAT_GAME", "BYTEDANCE_MINI_GAME"];
const HOSTS_WITH_AD_SHOWS: HostId[] = ["WECHAT_GAME", "ALIPAY_MINI_GAME"];

/** Usage analytics that are sent to a service. Events before `start`, or on hosts that forbid them, are dropped. */
export class ClientDataSdk extends DataSdk {
  sdk?: UsageClient;

  override async Init(version = 1): Promise<void> {
    const { config } = platform.platform;
    this.sdk = new UsageClient({
      token: config.GEToken,
      clientId: platform.sdk.openId,
      name: "ge",
      attribution: host.id === "WECHAT_GAME" ? attributionOf(config) : undefined,
    });
    this.sdk.start();
    registerOnce(this.sdk, `${config.GEToken}registerGE`, version);
  }

  override reportEvent(name: string, properties: Properties = {}): void {
    properties.user_id ||= platform.sdk?.openId;
    super.reportEvent(name, { ...properties, user_id: undefined });
    this.#clientOn(HOSTS_WITH_EVENTS)?.track(name, properties);
  }

  override reportAdshow(adUnitId: string): void {
    this.#clientOn(HOSTS_WITH_AD_SHOWS)?.adShown("reward", adUnitId, {});
  }

  override userSet(properties: Properties): void {
    if (this.sdk) console.log("userSet", properties);
    this.#clientOn(HOSTS_WITH_EVENTS)?.setUser(properties);
  }

  override userAdd(amounts: Record<string, number>): void {
    this.#clientOn(HOSTS_WITH_EVENTS)?.addToUser(amounts);
  }

  #clientOn(hosts: HostId[]): UsageClient | undefined {
    return hosts.includes(host.id) ? this.sdk : undefined;
  }
}

function attributionOf({ uasid, secret, appId }: PlatformConfigBlock): Attribution {
  return {
    actionSetId: uasid,
    secret,
    appId,
    silentDays: 14,
    onFail: () => console.error("ge wx onReportFail"),
    onComplete: () => console.log("ge wx onReportComplete"),
  };
}

async function registerOnce(client: UsageClient, flagKey: string, version: number): Promise<void> {
  if (storage.get(flagKey)) return;
  const { openId } = platform.sdk;
  const { ok, text } = await client.register({ name: `player${openId}`, version, openId, syncAttribution: false });
  if (!ok) return console.log(`initialize failed, error is ${text}`);
  console.log(`initialize success ${text}`);
  storage.set(flagKey, "1", { isSpare: true });
  client.track("register");
}
