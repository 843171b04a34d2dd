import { expect, test } from "vitest";
import { answers, type HostName, openHost } from "../../../../tests/game_a/hosts/open-host";
import type { QuickGameAds } from "./ads";
import type { QuickGame } from "./api";

const units = { rewardvideoId: ["unit"], bannerIdMain: "banner", nativeAdId: "native" };

test.each<[HostName, answer: unknown, exists: boolean]>([
  ["oppo", true, true],
  ["oppo", undefined, true],
  ["oppo", false, false],
  ["oppo", "0", false],
  ["vivo", true, true],
  ["vivo", undefined, false],
  ["vivo", 0, false],
])("%s: a shortcut check answered with %j", async (name, answer, exists) => {
  const { adapter, asked } = await openHost(name, { answers: { hasShortcutInstalled: answer } });
  expect(await adapter.hasShortcutInstalled()).toBe(exists);
  // vivo's adapter installs the shortcut without checking first whether there is one.
  const installs = name === "vivo" || !exists;
  expect([await adapter.createShortcut(), asked("installShortcut").length]).toEqual([installs, Number(installs)]);
});

test.each<HostName>(["oppo", "vivo"])("%s: a failed shortcut call earns nothing", async (name) => {
  const { adapter } = await openHost(name, { failures: { hasShortcutInstalled: {}, installShortcut: {} } });
  expect([await adapter.hasShortcutInstalled(), await adapter.createShortcut()]).toEqual([false, false]);
});

test.each<[HostName, banner: object, native: object]>([
  ["oppo", { adUnitId: "banner" }, { adUnitId: "native" }],
  ["vivo", { posId: "banner" }, { posId: "native", style: { left: 0, top: 800.5 } }],
])("%s: the banner is hidden when the native ad is visible", async (name, banner, native) => {
  const script = { answers: { getSystemInfo: { screenHeight: 1601 } } };
  const { adapter, object, asked } = await openHost(name, script, { units });
  await answers();
  const ads = adapter.ads as QuickGameAds<QuickGame>;
  ads.showBannerAd();
  ads.showBannerAd();
  ads.showNativeAd();
  expect([asked("createBannerAd"), asked("createCustomAd")]).toEqual([[banner], [native]]);
  expect(asked("BannerAd.destroy")).toEqual([]);
  await answers();
  object.tell("CustomAd", "Show");
  expect(asked("BannerAd.destroy")).toHaveLength(1);
  ads.hideNativeAd();
  ads.showNativeAd();
  ads.showBannerAd();
  expect([asked("createBannerAd").length, asked("createCustomAd").length]).toEqual([2, 2]);
});

test.each([
  [1052, 1],
  [1053, 2],
])("vivo: version %i gets %i logins at the start", async (platformVersionCode, logins) => {
  const { asked } = await openHost("vivo", { answers: { getSystemInfo: { platformVersionCode } } });
  await answers();
  expect(asked("login")).toHaveLength(logins);
});

test.each<HostName>(["oppo", "vivo"])("%s: the host ends the game", async (name) => {
  const { adapter, asked } = await openHost(name);
  adapter.exitGame();
  expect(asked("exitApplication")).toEqual([{}]);
});
