import type { NativeApp } from "#engine/page";
import { type HostScript, type ScriptedHost, scriptedHost } from "#tests/hosts";
import type { PlatformConfigBlock } from "../../../game_a/sdk";
import { openSdkPage, type SdkPageOptions } from "../sdk-page";
import { KNOWN_CALLS } from "./known-calls";

export type HostName = keyof typeof KNOWN_CALLS;

/** How to recognise hosts that have no object with their own name. */
const WAYS: Partial<Record<HostName, (object: ScriptedHost) => SdkPageOptions>> = {
  alipay: (my) => ({ globals: { my } }),
  taobao: (my) => ({ globals: { my }, builtFor: "TAOBAO_MINI_GAME" }),
  oppo: (qg) => ({ globals: { qg } }),
  vivo: (qg) => ({ globals: { qg }, builtFor: "VIVO_MINI_GAME" }),
  android: (app) => ({ app: app as unknown as NativeApp, builtFor: "ANDROID" }),
  ios: (app) => ({ app: app as unknown as NativeApp, builtFor: "IOS" }),
};

interface HostOptions {
  block?: Partial<PlatformConfigBlock>;
  /** The ad units; without them, the shipped ones. */
  units?: Partial<PlatformConfigBlock["adConfig"]>;
}

const NO_UNITS = {
  rewardvideoId: [],
  bannerIdMain: "",
  bannerIdGame: "",
  initerstitialAdId: "",
  nativeAdId: "",
  splashAdId: "",
};

/** Opens the SDK on a page that detects its host. */
export async function openHost(name: HostName, script: HostScript = {}, { block, units }: HostOptions = {}) {
  const object = scriptedHost({ knows: KNOWN_CALLS[name], ...script });
  const way = WAYS[name]?.(object) ?? { globals: { [name]: object } };
  const ads = units && { adConfig: { ...NO_UNITS, ...units } };
  const opened = await openSdkPage({ ...way, block: { ...block, ...ads } });
  const { platform } = opened;
  platform.toast = (title) => object.calls.push(["showToast", { title }]);
  const asked = (operation: string) =>
    object.calls.filter(([name]) => name === operation).map(([, request]) => request);
  return { ...opened, object, asked, adapter: platform.platform };
}

/** Waits for asynchronous replies of the host. */
export const answers = () => new Promise((done) => setTimeout(done));
