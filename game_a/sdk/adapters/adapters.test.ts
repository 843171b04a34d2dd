import { expect, test, vi } from "vitest";
import type { HostId } from "#engine/page";
import { scriptedHost } from "#tests/hosts";
import { type HostName, openHost } from "../../../tests/game_a/hosts/open-host";
import { openSdkPage } from "../../../tests/game_a/sdk-page";
import type { WeChatAdapter } from "./wechat/adapter";

test.each<[objects: string[], builtFor: HostId | undefined, adapter: string]>([
  [["wx", "ks"], undefined, "KuaishouAdapter"],
  [["wx", "bl"], undefined, "BilibiliAdapter"],
  [["wx", "jd"], undefined, "JdAdapter"],
  [["wx", "my"], undefined, "AlipayAdapter"],
  [["wx", "qg"], undefined, "OppoAdapter"],
  [["my"], "TAOBAO_MINI_GAME", "TaobaoAdapter"],
  [["qg"], "VIVO_MINI_GAME", "VivoAdapter"],
  [[], "ANDROID", "AndroidAdapter"],
  [[], "IOS", "IosAdapter"],
  [[], "VIVO_MINI_GAME", "PlatformAdapter"],
  [[], undefined, "PlatformAdapter"],
])("a page with %j, built for %s, has the %s", async (objects, builtFor, adapter) => {
  const globals = Object.fromEntries(objects.map((name) => [name, scriptedHost()]));
  const { platform } = await openSdkPage({ globals, builtFor });
  expect(platform.platform.constructor.name).toBe(adapter);
  // Only the browser adapter is in test mode, where videos give their reward immediately.
  expect(platform.isGM).toBe(adapter === "PlatformAdapter");
});

test.each<[HostName, string]>([
  ["wx", "onShareTimeline"],
  ["wx", "reportEvent"],
  ["tt", "createRewardedVideoAd"],
  ["tt", "getGameRecorderManager"],
])("%s: the game also starts on an old client without %s", async (name, lacking) => {
  const { adapter, object } = await openHost(name, { lacks: [lacking] }, { units: { rewardvideoId: ["unit"] } });
  // The game calls these while it starts.
  adapter.reportEvent("game_event");
  adapter.recorder.stop();
  const onHide = vi.spyOn(adapter as WeChatAdapter, "onHide");
  object.tell("", "Hide");
  expect(onHide).toHaveBeenCalled();
});
