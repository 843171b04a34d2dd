import { type HostId, host, page } from "#engine/page";
import type { PlatformAdapter } from "../host/platform-adapter";

interface HostEntry {
  id: HostId;
  /** The page-wide name of the host's own object. */
  object: string;
  /** Other hosts' objects, beside which this one is only their imitation. */
  unless?: string[];
  load(): Promise<new () => PlatformAdapter>;
}

/** Each adapter is a download of its own, which only its host fetches. */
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
    object: "wx",
    unless: ["jd"],
    load: async () => (await import("./wechat/adapter")).WeChatAdapter,
  },
];

const isThere = ({ object, unless = [] }: HostEntry) =>
  Boolean(page.global(object)) && !unless.some((other) => page.global(other));

/** Tells the host by its object. A build that names its host keeps it. */
export function recogniseHost(): void {
  if (host.isBrowser) host.id = HOSTS.find(isThere)?.id ?? host.id;
}

/** The adapter's class, or nothing where the base serves. */
export async function loadAdapter(): Promise<(new () => PlatformAdapter) | undefined> {
  return HOSTS.find((entry) => entry.id === host.id && isThere(entry))?.load();
}
