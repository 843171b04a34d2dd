import { page } from "./page";

export type HostId =
  | "MOBILE_BROWSER"
  | "DESKTOP_BROWSER"
  | "WECHAT_GAME"
  | "BYTEDANCE_MINI_GAME"
  | "ALIPAY_MINI_GAME"
  | "TAOBAO_MINI_GAME"
  | "QQ_MINI_GAME"
  | "OPPO_MINI_GAME"
  | "VIVO_MINI_GAME"
  | "ANDROID"
  | "IOS";

interface Host {
  id: HostId;
  /** Name of the global object that identifies the host, and contains its API. Apps have none. */
  object?: string;
}

/**
 * Some hosts also define the object of another host, so the hosts that are imitated come later. Several hosts run the
 * games made for WeChat, and have its id.
 */
const HOSTS: Host[] = [
  { id: "BYTEDANCE_MINI_GAME", object: "tt" },
  { id: "WECHAT_GAME", object: "ks" },
  { id: "WECHAT_GAME", object: "bl" },
  { id: "WECHAT_GAME", object: "jd" },
  { id: "QQ_MINI_GAME", object: "qq" },
  { id: "ALIPAY_MINI_GAME", object: "my" },
  { id: "TAOBAO_MINI_GAME", object: "my" },
  { id: "OPPO_MINI_GAME", object: "qg" },
  { id: "VIVO_MINI_GAME", object: "qg" },
  { id: "WECHAT_GAME", object: "wx" },
  { id: "ANDROID" },
  { id: "IOS" },
];

const SYSTEMS: [name: string, mark: RegExp][] = [
  ["iOS", /iPhone|iPad|iPod/],
  ["Android", /Android/],
  ["Windows", /Windows/],
  ["OS X", /Macintosh/],
  ["Linux", /Linux/],
];

const os = SYSTEMS.find(([, mark]) => mark.test(page.userAgent))?.[0] ?? "Unknown";
const saysMobile = os === "iOS" || os === "Android" || /Mobile/.test(page.userAgent);
// iPads call themselves "Macintosh", but no Mac has a touch screen.
const isIPad = os === "OS X" && globalThis.navigator.maxTouchPoints > 0;

/** The app that runs the page. */
export const host = {
  ...recogniseHost(),
  isNative: false,
  isAuthoringTool: false,
  isMobile: saysMobile || isIPad,
  isIOS: os === "iOS",
  os,
  get isBrowser(): boolean {
    return this.id === "MOBILE_BROWSER" || this.id === "DESKTOP_BROWSER";
  },
};

/**
 * Builds for apps, and for hosts whose object has the same name as another's, set the variable VITE_HOST. Without a host,
 * the page runs in a browser.
 */
function recogniseHost(): Host {
  const possible = HOSTS.filter(({ object }) => !object || page.global(object));
  const found = possible.find(({ id }) => id === import.meta.env?.VITE_HOST) ?? possible.find(({ object }) => object);
  // Progress is stored by this id, so iPads keep the one that they have always had.
  return found ?? { id: saysMobile ? "MOBILE_BROWSER" : "DESKTOP_BROWSER" };
}
