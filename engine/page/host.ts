import { page } from "./page";

export type HostId =
  | "MOBILE_BROWSER"
  | "DESKTOP_BROWSER"
  | "WECHAT_GAME"
  | "BYTEDANCE_MINI_GAME"
  | "ALIPAY_MINI_GAME"
  | "TAOBAO_MINI_GAME"
  | "KUAISHOU_MINI_GAME"
  | "QQ_MINI_GAME"
  | "OPPO_MINI_GAME"
  | "VIVO_MINI_GAME"
  | "ANDROID"
  | "IOS";

const SYSTEMS: [name: string, mark: RegExp][] = [
  ["iOS", /iPhone|iPad|iPod/],
  ["Android", /Android/],
  ["Windows", /Windows/],
  ["OS X", /Macintosh/],
  ["Linux", /Linux/],
];

const os = SYSTEMS.find(([, mark]) => mark.test(page.userAgent))?.[0] ?? "Unknown";
const isMobile = os === "iOS" || os === "Android" || /Mobile/.test(page.userAgent);

/** The app that runs the page. A build for a host, or a test, sets these before the start. */
export const host = {
  id: (isMobile ? "MOBILE_BROWSER" : "DESKTOP_BROWSER") as HostId,
  isNative: false,
  isAuthoringTool: false,
  isMobile,
  isIOS: os === "iOS",
  os,
  get isBrowser(): boolean {
    return this.id === "MOBILE_BROWSER" || this.id === "DESKTOP_BROWSER";
  },
};
