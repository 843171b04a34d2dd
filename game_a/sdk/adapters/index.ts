import { host } from "#engine/page";
import type { PlatformAdapter } from "../host/platform-adapter";

type LoadAdapter = () => Promise<new () => PlatformAdapter>;

/** Each adapter is a separate download that only its host loads. */
const ADAPTERS: Record<string, LoadAdapter> = {
  "BYTEDANCE_MINI_GAME tt": async () => (await import("./bytedance/adapter")).ByteDanceAdapter,
  "WECHAT_GAME ks": async () => (await import("./kuaishou/adapter")).KuaishouAdapter,
  "WECHAT_GAME bl": async () => (await import("./bilibili/adapter")).BilibiliAdapter,
  "WECHAT_GAME jd": async () => (await import("./jd/adapter")).JdAdapter,
  "WECHAT_GAME wx": async () => (await import("./wechat/adapter")).WeChatAdapter,
  "ALIPAY_MINI_GAME my": async () => (await import("./alipay/adapter")).AlipayAdapter,
  "TAOBAO_MINI_GAME my": async () => (await import("./taobao/adapter")).TaobaoAdapter,
  "OPPO_MINI_GAME qg": async () => (await import("./oppo/adapter")).OppoAdapter,
  "VIVO_MINI_GAME qg": async () => (await import("./vivo/adapter")).VivoAdapter,
  ANDROID: async () => (await import("./native/android")).AndroidAdapter,
  IOS: async () => (await import("./native/ios")).IosAdapter,
};

/** Returns the adapter's class, or undefined if the base class is sufficient. */
export async function loadAdapter(): Promise<(new () => PlatformAdapter) | undefined> {
  return ADAPTERS[[host.id, host.object].join(" ").trim()]?.();
}
