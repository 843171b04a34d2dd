import { type HostId, host, page } from "#engine/page";
import type { PlatformAdapter } from "../host/platform-adapter";

interface HostEntry {
  id: HostId;
  /** Name of the global object that identifies the host. Apps have none and are selected at build time. */
  object?: string;
  load(): Promise<new () => PlatformAdapter>;
}

/**
 * Each adapter is a separate download that only its host loads. Some hosts also define the object of another host, so
 * the hosts that are imitated come later in the list.
 */
const HOSTS: HostEntry[] = [
  {
    id: "BYTEDANCE_MINI_GAME",
    object: "tt",
    load: async () => (await import("./bytedance/adapter")).ByteDanceAdapter,
  },
  {
    id: "WECHAT_GAME",
    object: "ks",
    load: async () => (await import("./kuaishou/adapter")).KuaishouAdapter,
  },
  {
    id: "WECHAT_GAME",
    object: "bl",
    load: async () => (await import("./bilibili/adapter")).BilibiliAdapter,
  },
  {
    id: "WECHAT_GAME",
    object: "jd",
    load: async () => (await import("./jd/adapter")).JdAdapter,
  },
  {
    id: "WECHAT_GAME",
    object: "wx",
    load: async () => (await import("./wechat/adapter")).WeChatAdapter,
  },
  {
    id: "ALIPAY_MINI_GAME",
    object: "my",
    load: async () => (await import("./alipay/adapter")).AlipayAdapter,
  },
  {
    id: "TAOBAO_MINI_GAME",
    object: "my",
    load: async () => (await import("./taobao/adapter")).TaobaoAdapter,
  },
  {
    id: "OPPO_MINI_GAME",
    object: "qg",
    load: async () => (await import("./oppo/adapter")).OppoAdapter,
  },
  {
    id: "VIVO_MINI_GAME",
    object: "qg",
    load: async () => (await import("./vivo/adapter")).VivoAdapter,
  },
  { id: "ANDROID", load: async () => (await import("./native/android")).AndroidAdapter },
  { id: "IOS", load: async () => (await import("./native/ios")).IosAdapter },
];

const isThere = ({ object }: HostEntry) => !object || Boolean(page.global(object));

/**
 * Recognises the host by its global object. Builds for apps, and for hosts whose object has the same name as another's,
 * set the variable VITE_HOST instead.
 */
export function recogniseHost(): void {
  if (!host.isBrowser) return;
  const named = import.meta.env.VITE_HOST;
  const possible = HOSTS.filter(isThere);
  const found = possible.find(({ id }) => id === named) ?? possible.find(({ object }) => object);
  host.id = found?.id ?? host.id;
}

/** Returns the adapter's class, or undefined if the base class is sufficient. */
export async function loadAdapter(): Promise<(new () => PlatformAdapter) | undefined> {
  return HOSTS.find((entry) => entry.id === host.id && isThere(entry))?.load();
}
