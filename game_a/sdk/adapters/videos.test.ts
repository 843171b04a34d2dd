import { expect, test } from "vitest";
import { KNOWN_CALLS } from "../../../tests/game_a/hosts/known-calls";
import { answers, type HostName, openHost } from "../../../tests/game_a/hosts/open-host";
import { openSdkPage } from "../../../tests/game_a/sdk-page";

const HOSTS = Object.keys(KNOWN_CALLS) as HostName[];
const adConfig = (unit: string) => ({
  ...{ rewardvideoId: [unit], initerstitialAdId: "interstitial", bannerIdMain: "", bannerIdGame: "game" },
  ...{ nativeAdId: "", splashAdId: "" },
});
const open = (host: HostName, script = {}, unit = "unit") =>
  openHost(host, script, { block: { adConfig: adConfig(unit) } });

test.each(HOSTS)("%s: each video has one outcome, and the game goes on", async (host) => {
  const { adapter, object, asked, loop } = await open(host);
  const outcomes: [event: string, value: object, isEarned: boolean, toasts: number][] = [
    ["Close", { isEnded: true }, true, 0],
    ["Close", { isEnded: false }, false, 0],
    ["Error", { errCode: 1004 }, false, 1],
    ["Close", { isEnded: true }, true, 1],
  ];
  for (const [event, value, isEarned, toasts] of outcomes) {
    const video = adapter.ads.showRewardvideoAdAsync();
    await answers();
    expect(loop.paused).toBe(true);
    expect(await adapter.ads.showRewardvideoAdAsync()).toBe(false);
    object.tell("RewardedVideoAd", event, value);
    object.tell("RewardedVideoAd", "Close", { isEnded: !isEarned });
    expect([await video, loop.paused, asked("showToast").length]).toEqual([isEarned, false, toasts]);
    expect(object.calls.findLast(([name]) => name.endsWith("Loading"))?.[0]).toBe("hideLoading");
  }
  expect(asked("RewardedVideoAd.show")).toHaveLength(outcomes.length);
});

test.each(HOSTS)("%s: a video that can't be shown, or has no unit, gives nothing", async (host) => {
  const refusing = await open(host, { failures: { "RewardedVideoAd.show": { errCode: 1004 } } });
  expect(await refusing.adapter.ads.showRewardvideoAdAsync()).toBe(false);
  expect([refusing.loop.paused, refusing.asked("showToast")]).toEqual([false, []]);
  const unset = await open(host, {}, "");
  expect([await unset.adapter.ads.showRewardvideoAdAsync(), unset.loop.paused]).toEqual([false, false]);
  expect(unset.asked("createRewardedVideoAd")).toEqual([]);
});

test.each(HOSTS)("%s: the game rests in the background, and under a video until both have ended", async (host) => {
  const { adapter, object, loop, asked } = await open(host);
  const tell = (event: string) => {
    object.tell("", event, { scene: "1" });
    return loop.paused;
  };
  expect([tell("Hide"), tell("Show"), tell("Hide"), tell("Show")]).toEqual([true, false, true, false]);
  expect(asked("getUpdateManager")).toHaveLength(host === "ks" ? 0 : 1);
  for (const endsInBackground of [false, true]) {
    const video = adapter.ads.showRewardvideoAdAsync();
    await answers();
    expect([tell("Hide"), tell("Show")]).toEqual([true, true]);
    if (endsInBackground) tell("Hide");
    object.tell("RewardedVideoAd", "Close", { isEnded: true });
    expect([await video, loop.paused]).toEqual([true, endsInBackground]);
  }
  expect(tell("Show")).toBe(false);
});

test.each(HOSTS)("%s: gives its login code, or none, and never logs it", async (host) => {
  const { adapter, logs } = await open(host, { answers: { login: { code: "secret-code" } } });
  expect(await adapter.login()).toBe("secret-code");
  expect(logs.join()).not.toContain("secret-code");
  expect(await (await open(host)).adapter.login()).toBeNull();
  expect(await (await open(host, { failures: { login: { errMsg: "offline" } } })).adapter.login()).toBeNull();
});

test.each([["jd", "wx"], ["my"], ["qg"]])("%s %s has no adapter yet", async (...names) => {
  const globals = Object.fromEntries(names.map((name) => [name, {}]));
  const { platform } = await openSdkPage({ globals, recognises: true });
  expect([platform.platform.constructor.name, platform.isGM]).toEqual(["PlatformAdapter", true]);
});
