import { expect, test } from "vitest";
import { endVideo, tellLoaded, type VideoEnd } from "../../../tests/game_a/hosts/end-video";
import { KNOWN_CALLS } from "../../../tests/game_a/hosts/known-calls";
import { answers, type HostName, openHost } from "../../../tests/game_a/hosts/open-host";

const HOSTS = Object.keys(KNOWN_CALLS) as HostName[];
const APPS: HostName[] = ["android", "ios"];
const WITHOUT_LOADING: HostName[] = ["jd", "taobao", ...APPS];
const WITHOUT_UPDATES: HostName[] = ["ks", "oppo", "vivo"];

async function open(name: HostName, script = {}, unit = "unit") {
  const host = await openHost(name, script, { units: { rewardvideoId: [unit, unit] } });
  const watch = async () => {
    const video = host.adapter.ads.showRewardvideoAdAsync();
    await answers();
    tellLoaded(host.object);
    await answers();
    return { isEarned: video };
  };
  return { ...host, watch };
}

test.each(
  HOSTS.flatMap((name) => [[name, "a new ad object", false] as const, [name, "the same ad object", true] as const]),
)("%s with %s each time: each video has its outcome, and the player is told", async (name, _, reuses) => {
  const { adapter, object, loop, logs, watch } = await open(name, { reuses });
  const count = (told: unknown[], mark: RegExp) => told.filter((entry) => mark.test(JSON.stringify(entry))).length;
  const toasts = () => count(object.calls, /^\["(showT|t)oast"/) + count(logs, /^"log: showToast/);
  const ends: [VideoEnd, isEarned: boolean, toasts: number][] = [
    ["watched", true, 0],
    ["left", false, 1],
    ["failed", false, 1],
    ["watched", true, 0],
  ];
  for (const [end, isEarned, told] of ends) {
    const before = toasts();
    const video = await watch();
    expect(loop.paused).toBe(true);
    expect(await adapter.ads.showRewardvideoAdAsync()).toBe(false);
    endVideo(object, end);
    await loop.step(0.3);
    // Like a failure to load the next video.
    endVideo(object, "failed");
    expect([await video.isEarned, loop.paused, toasts() - before]).toEqual([isEarned, false, told]);
    expect(object.calls.findLast(([name]) => name.endsWith("Loading"))?.[0]).not.toBe("showLoading");
  }
  expect(count(object.calls, /Ad\.show"|"showRewardVideoAd"/)).toBe(ends.length);
  const loading = Array(WITHOUT_LOADING.includes(name) ? 0 : ends.length).fill({ title: "视频加载中..." });
  expect(object.calls.filter(([operation]) => operation === "showLoading").map(([, request]) => request)).toEqual(
    loading,
  );
});

test.each(HOSTS.filter((name) => !APPS.includes(name)))(
  "%s: without a video, or a unit for one, nothing is given, and the next video is loaded again",
  async (name) => {
    for (const unit of ["unit", ""]) {
      const failures: object = { "RewardedVideoAd.show": { errCode: 1004 }, "RewardedAd.show": { errCode: 1004 } };
      const { watch, loop, object } = await open(name, { failures }, unit);
      const toasts = () => object.calls.filter(([operation]) => /toast$/i.test(operation)).length;
      const { isEarned } = await watch();
      expect([await isEarned, loop.paused, toasts()]).toEqual([false, false, 1]);
      // With an empty ad unit, only Taobao's adapter calls the host, which then refuses.
      const isAsked = object.calls.some(([name]) => name.endsWith("Ad.show"));
      expect(isAsked).toBe(Boolean(unit) || name === "taobao");
      if (!isAsked) continue;
      for (const operation of Object.keys(failures)) Reflect.deleteProperty(failures, operation);
      object.calls.length = 0;
      const next = await watch();
      endVideo(object, "watched");
      expect(await next.isEarned).toBe(true);
      // JD's host loads each new ad object by itself.
      expect(object.calls.some(([operation]) => /Ad\.load$|^createRewardedAd$/.test(operation))).toBe(true);
    }
  },
);

test.each(HOSTS.filter((name) => KNOWN_CALLS[name].includes("onShow")))(
  "%s: the game rests in the background, and under a video until both have ended",
  async (name) => {
    const { object, loop, asked, watch } = await open(name);
    const tell = (event: string) => {
      object.tell("", event, { scene: "1" });
      return loop.paused;
    };
    expect([tell("Hide"), tell("Show"), tell("Hide"), tell("Show")]).toEqual([true, false, true, false]);
    expect(asked("getUpdateManager")).toHaveLength(WITHOUT_UPDATES.includes(name) ? 0 : 1);
    for (const endsInBackground of [false, true]) {
      const { isEarned } = await watch();
      expect([tell("Hide"), tell("Show")]).toEqual([true, true]);
      if (endsInBackground) tell("Hide");
      endVideo(object, "watched");
      expect([await isEarned, loop.paused]).toEqual([true, endsInBackground]);
    }
    expect(tell("Show")).toBe(false);
    tell("Hide");
    // A touch proves that the player is back.
    (await import("#engine/page")).page.emit("shown");
    expect(loop.paused).toBe(false);
  },
);

test("a video is paid although the host's loading sign fails", async () => {
  const knows = KNOWN_CALLS.ks.filter((name) => !name.endsWith("Loading"));
  const { object, watch } = await open("ks", { knows });
  const { isEarned } = await watch();
  endVideo(object, "watched");
  expect(await isEarned).toBe(true);
});

test.each<[HostName, answer: object, code: unknown]>([
  ["tt", { code: "secret" }, "secret"],
  ["ks", { code: "secret" }, "secret"],
  ["bl", { code: "secret" }, "secret"],
  ["wx", { code: "secret" }, "secret"],
  ["alipay", { code: "secret" }, "secret"],
  ["taobao", { accessToken: "secret" }, "secret"],
  ["vivo", { data: "secret" }, { data: "secret" }],
])("%s: gives its login code, or none, and never logs it", async (name, answer, code) => {
  const { adapter, logs } = await open(name, { answers: { login: answer, authorize: answer } });
  expect(await adapter.login()).toEqual(code);
  expect(logs.join()).not.toContain("secret");
  const offline = { login: { errMsg: "offline" }, authorize: { errMsg: "offline" } };
  expect(await (await open(name, { failures: offline })).adapter.login()).toBeNull();
  if (name !== "vivo") expect(await (await open(name)).adapter.login()).toBeNull();
});

test.each<[HostName, RegExp]>([
  ["jd", /^$/],
  ["oppo", /^\w{16}$/],
  ["android", /^\w{16}$/],
  ["ios", /^\w{16}$/],
])("%s: logs in without asking the host", async (name, code) => {
  expect(await (await open(name)).adapter.login()).toMatch(code);
});
