import { expect, test } from "vitest";
import type { HostId } from "#engine/page";
import { scriptedHost } from "#tests/hosts";
import { openSdkPage } from "../../../tests/game_a/sdk-page";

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
