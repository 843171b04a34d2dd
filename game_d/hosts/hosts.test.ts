import { afterEach, beforeEach, describe, expect, test, vi } from "vitest";
import type { Listener } from "#engine/events";
import { page } from "#engine/page";
import { loop } from "#engine/time";
import { GlobalData, NO_VIDEO, news, VideoType } from "../global";
import { ShareOrigin, TtAdapter } from "./douyin";
import { loadSubPackage } from "./sub-package";

vi.mock("#engine/sound");

const FRESH_ADAPTER = { ...TtAdapter };
let heard: unknown[][];

/**
 * Simulates an ad or a recorder of a host. It accepts every call; `fire("Close")` calls the callbacks given to
 * `onClose`.
 */
function fakeThing() {
  const listeners = new Map<string, Listener>();
  const calls: Record<string | symbol, unknown> = {
    style: {},
    fire: (name: string, ...args: unknown[]) => listeners.get(`on${name}`)?.(...args),
  };
  const take = (name: string) => vi.fn(async (argument) => void listeners.set(name, argument));
  const get = (_: object, name: string) => (calls[name] ??= take(name));
  return new Proxy({}, { get }) as Record<string, ReturnType<typeof vi.fn> & Listener> & { style: object };
}

function onDouyin(calls: object = {}, system: object = {}) {
  const info = { platform: "android", appName: "Douyin", version: "12.0.0", ...system };
  const host = { getSystemInfoSync: () => info, showToast: vi.fn(), ...calls };
  page.setGlobal("tt", host);
  return () => host.showToast.mock.calls.map(([toast]) => toast.title);
}

beforeEach(() => {
  vi.spyOn(console, "log").mockImplementation(() => {});
  GlobalData.loaddata();
  Object.assign(GlobalData, { videotimes: 2 });
  Object.assign(TtAdapter, FRESH_ADAPTER);
  heard = [];
  for (const name of ["video-watched", "videos-gone", "recording-shared", "toast"] as const)
    news.on(name, (...args: unknown[]) => heard.push([name, ...args]));
});

afterEach(() => {
  news.offAll();
  for (const name of ["tt", "qg", "wx"]) page.setGlobal(name, undefined);
});

describe("rewarded videos", () => {
  test("give their reward immediately in a browser, until none is left", () => {
    for (const type of [VideoType.fail, VideoType.store, VideoType.win]) GlobalData.watchVideo(type);
    expect(heard).toEqual([["video-watched", 4], ["video-watched", 8], ["videos-gone"], ["toast", NO_VIDEO]]);
    expect([GlobalData.videotimes, GlobalData.videotype]).toEqual([0, -1]);
  });

  test.each(["promises", "nothing"])(
    "on OPPO, whose calls return %s, the first request pays, once, and only for a whole video",
    (returned) => {
      const [ad, showToast] = [fakeThing(), vi.fn()];
      if (returned === "nothing") for (const name of ["load", "show"]) ad[name].mockReturnValue(undefined);
      page.setGlobal("qg", { createRewardedVideoAd: () => ad, showToast });
      GlobalData.createVideoAds();
      GlobalData.watchVideo(VideoType.sign);
      ad.fire("Close", { isEnded: false });
      expect(showToast).toHaveBeenCalledWith({ title: "需要观看完整视频才能获得奖励" });
      expect(GlobalData.videotype).toBe(-1);

      GlobalData.watchVideo(VideoType.win);
      GlobalData.watchVideo(VideoType.online);
      ad.fire("Close", { isEnded: true });
      ad.fire("Close", { isEnded: true });
      expect(heard).toEqual([["video-watched", VideoType.win]]);
      expect(GlobalData.videotimes).toBe(1);
    },
  );

  test.each(["promises", "nothing"])(
    "on OPPO, whose calls return %s, are loaded again after a failure",
    async (returned) => {
      const ad = fakeThing();
      for (const name of ["load", "show"])
        ad[name].mockImplementation(() => (returned === "nothing" ? undefined : Promise.reject({ errMsg: "no ad" })));
      page.setGlobal("qg", { createRewardedVideoAd: () => ad });
      GlobalData.createVideoAds();
      for (const loads of [1, 2, 3]) {
        expect(ad.load).toHaveBeenCalledTimes(loads);
        GlobalData.watchVideo(VideoType.store);
        await loop.step(0.1);
        ad.fire("Error", { errMsg: "no ad" });
      }
      expect(heard).toEqual(Array(3).fill(["toast", NO_VIDEO]));
    },
  );

  test("that Douyin refuses are answered at once, and the next press plays one", async () => {
    for (const refuse of ["by a promise", "by an event"]) {
      heard = [];
      const ad = fakeThing();
      onDouyin({ createRewardedVideoAd: () => ad });
      Object.assign(TtAdapter, FRESH_ADAPTER);
      TtAdapter.createRewardAd("unit");
      ad.fire("Load");
      ad.show.mockImplementationOnce(() => (refuse === "by a promise" ? Promise.reject({}) : new Promise(() => {})));
      GlobalData.watchVideo(VideoType.store);
      if (refuse === "by an event") ad.fire("Error", { errMsg: "no ad" });
      await loop.step(0.1);
      GlobalData.watchVideo(VideoType.store);
      ad.fire("Close", { isEnded: true });
      expect(heard.slice(0, 2)).toEqual([
        ["toast", NO_VIDEO],
        ["video-watched", VideoType.store],
      ]);
    }
  });

  test("show a message on Douyin if they aren't loaded, and pay after a close without a result", async () => {
    const ad = fakeThing();
    onDouyin({ createRewardedVideoAd: () => ad });
    TtAdapter.createRewardAd("unit");
    GlobalData.watchVideo(VideoType.store);
    await loop.step(0.1);
    GlobalData.watchVideo(VideoType.luckbox);
    ad.fire("Close");
    expect(heard).toEqual([
      ["toast", NO_VIDEO],
      ["video-watched", VideoType.luckbox],
    ]);
    expect(TtAdapter.isHasVideoAd).toBe(false);
  });
});

describe("a recording", () => {
  async function publish(seconds: number, failure?: string, appName = "Douyin") {
    const recorder = fakeThing();
    const shareAppMessage = vi.fn(({ success, fail }) => (failure ? fail({ errMsg: failure }) : success()));
    const toasts = onDouyin({ getGameRecorderManager: () => recorder, shareAppMessage }, { appName });
    TtAdapter.getGameRecorder();
    TtAdapter.GameRecorder_Start();
    await loop.step(seconds);
    TtAdapter.GameRecorder_Stop();
    recorder.fire("Stop", { videoPath: "film.mp4" });
    TtAdapter.Lptype = ShareOrigin.fail;
    TtAdapter.GameRecorder_Release();
    return { toasts: toasts(), shareAppMessage };
  }

  test("is shared with the game's title, and gives its reward once", async () => {
    const { toasts, shareAppMessage } = await publish(3.1);
    TtAdapter.Lpcallback();
    const extra = { videoPath: "film.mp4", videoTopics: ["Brandle"] };
    expect(shareAppMessage.mock.calls[0][0]).toMatchObject({ channel: "video", extra });
    expect([toasts, heard]).toEqual([["分享录屏成功！"], [["recording-shared", 1]]]);
  });

  test.each([
    [2.9, undefined, "Douyin", "视频不足3秒无法发布，请重新录制！"],
    [4, "shareAppMessage:fail cancel", "Douyin", "取消发布录屏"],
    [4, "cancel:fail too short", "Douyin", "视频不足3秒无法发布，请重新录制！"],
    [4, "shareAppMessage:fail too short", "XiGua", "取消发布录屏"],
  ])("of %d s that ends in %s inside %s gives no reward", async (seconds, failure, appName, toast) => {
    expect([(await publish(seconds, failure, appName)).toasts, heard]).toEqual([[toast], []]);
  });
});

test("Douyin's banner stays at the bottom of a tall window", async () => {
  const banner = fakeThing();
  onDouyin(
    { createBannerAd: () => banner },
    { windowWidth: 1080, windowHeight: 2340, screenWidth: 1080, screenHeight: 2340 },
  );
  TtAdapter.showBanner("unit");
  await loop.step(0.35);
  banner.fire("Resize", { width: 300 });
  expect(banner.style).toEqual({ left: 390, top: 2151.25 });
});

test.each([
  [{}, true, false],
  [{ version: "7.9.0" }, false, false],
  [{ platform: "ios" }, false, false],
  [{ appName: "XiGua" }, false, false],
  [{ appName: "Toutiao", version: "7.0.0" }, true, true],
])("inside %j the more-games dialog is %s and its button %s", (system, hasDialog, hasButton) => {
  const showMoreGamesModal = vi.fn();
  const toasts = onDouyin({ showMoreGamesModal, createMoreGamesButton: fakeThing }, system);
  GlobalData.clickmoregame();
  TtAdapter.CreateMoreGame();
  expect(showMoreGamesModal.mock.calls[0]?.[0].appLaunchOptions.length).toBe(hasDialog ? 10 : undefined);
  expect(toasts()).toEqual(hasDialog ? [] : ["当前版本不支持更多游戏"]);
  expect(TtAdapter.moregamebtn !== null).toBe(hasButton);
});

test("vibration is limited to once per 50 ms, and can be switched off", async () => {
  const vibrateShort = vi.fn();
  page.setGlobal("qg", { vibrateShort });
  for (const pause of [0.02, 0.1, 0.1]) {
    GlobalData.vibrate();
    await loop.step(pause);
  }
  GlobalData.data.vibrate = false;
  GlobalData.vibrate();
  expect(vibrateShort).toHaveBeenCalledTimes(2);
});

test.each([
  ["qg", 1052, ["subpackage1"]],
  ["qg", 1051, []],
  ["wx", 0, ["subpackage2"]],
])("the host %s of version %i loads %j", async (name, platformVersionCode, packages) => {
  const loadSubpackage = vi.fn(({ success }) => success());
  page.setGlobal(name, { loadSubpackage, getSystemInfoSync: () => ({ platformVersionCode }) });
  expect(await loadSubPackage()).toBe(true);
  expect(loadSubpackage.mock.calls.map(([request]) => request.name)).toEqual(packages);
});

test("a package that makes no progress for 15 s has failed", async () => {
  let report = () => {};
  const loadSubpackage = () => ({ onProgressUpdate: (listener: typeof report) => (report = listener) });
  page.setGlobal("wx", { loadSubpackage });
  const heard = vi.fn();
  loadSubPackage().then(heard);
  await loop.step(10);
  report();
  await loop.step(14);
  expect(heard).not.toHaveBeenCalled();
  await loop.step(2);
  expect(heard).toHaveBeenCalledWith(false);
});
