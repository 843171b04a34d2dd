/*
 * Runs the platforms against fake hosts and compares which callbacks were heard and which ads are
 * on the screen. A test opens a host with a configuration block, makes a request, then plays the
 * host's part through `tell`, refusals or mocks. Time passes only through loop.step, in seconds,
 * so waits of a minute cost nothing. Callbacks are collected in one shared list that is emptied
 * before each test and by each call of taken.
 */
import { beforeEach, describe, expect, it, vi } from "vitest";
import { MemoryStore, page, storage } from "#engine/page";
import { stage } from "#engine/stage";
import { loop } from "#engine/time";
import { enabled, FakeAd, openHost } from "./fake-host";
import { PlatformFactory } from "./platform-factory";
import type { VideoRequest } from "./requests";

let heard: string[] = [];
/**
 * The short step lets pending promises settle before the list is read. splice empties it, so each
 * call returns only what was heard since the last one.
 */
const taken = async () => {
  await loop.step(0.02);
  return heard.splice(0).join(" ");
};
/**
 * Booleans become part of the entry: done(false) is noted as "done:false", while done() or
 * done({}) gives just "done".
 */
const note = (name: string) => (value?: unknown) => heard.push(typeof value === "boolean" ? `${name}:${value}` : name);
/**
 * Every callback of a request is noted, so an unexpected extra call makes a comparison fail too.
 */
const request = (): VideoRequest =>
  Object.fromEntries(["before", "success", "fail", "complete", "error", "empty"].map((name) => [name, note(name)]));

// The stage is 750 wide and the fake window 375, so lengths on the stage are halved for the host's
// banners.
beforeEach(() => {
  heard = [];
  storage.use(new MemoryStore());
  stage.setSize(750, 1334);
  vi.spyOn(console, "log").mockImplementation(() => {});
});

// Without the global object the configuration is ignored as well: the block enables sub-packages,
// yet the flag stays false.
it.each(["wx", "qq", "oppo", "tt", "vivo", "web"])('"%s" without its host object runs as a browser', (name) => {
  for (const global of ["wx", "qq", "qg"]) page.setGlobal(global, undefined);
  PlatformFactory.I.init(name, { [name]: { subpackage: { enable: true } } });
  expect(PlatformFactory.I.platform).toMatchObject({ isHosted: false, subpackageEnableStatus: false });
});

// openHost leaves qq's global and host id in place, so the second init finds QQ although it is
// told "wx", and reads the qq block.
it("uses the host that runs the page, even if the configuration names another", () => {
  openHost("qq", {});
  PlatformFactory.I.init("wx", { wx: {}, qq: { subpackage: { enable: true } } });
  expect(PlatformFactory.I.platform).toMatchObject({ isHosted: true, subpackageEnableStatus: true });
});

describe("WeChat", () => {
  // Each step is slightly longer than the interval of 10 s, so it passes one change. The turns
  // start with the second id; c is left out, while d is back by its turn. Four entries from four
  // turns also prove that one banner shows at a time. After hiding, a further 11 s must not bring
  // one back.
  it("rotates the banners, and skips failed ones until they are recreated", async () => {
    const { platform, ads, shown } = openHost("wx", { bannerAd: enabled("a", "b", "c", "d") });
    ads[2].tell("error", { errCode: 1005 });
    ads[3].tell("error", { errCode: 1003 });
    platform.showBannerAd({ interval: 10 });
    const turns = [];
    for (let turn = 0; turn < 4; turn++) {
      turns.push(...shown());
      await loop.step(10.01);
    }
    expect(turns).toEqual(["b", "d", "a", "b"]);
    platform.hideBannerAd();
    await loop.step(11);
    expect(shown()).toEqual([]);
  });

  // Sizes are halved from stage to window: a width of 600 becomes 300, and top 100 becomes 50.
  // Centred, left is (375 - 300) / 2 = 37.5. With right 20 the result is 375 - 300 - 10 = 65, so
  // right wins over left. The tops 700 and 350 fit a height of 100, a third of the width, at the
  // bottom and in the middle of 800.
  it.each([
    [undefined, { left: 37.5, top: 700, width: 300 }],
    [
      { centerX: 0, top: 100 },
      { left: 37.5, top: 50, width: 300 },
    ],
    [
      { right: 20, left: 40, centerY: 0, width: 600 },
      { left: 65, top: 350, width: 300 },
    ],
  ])("places a banner of style %j", (style, place) => {
    const { platform, ads } = openHost("wx", { bannerAd: enabled("a") });
    platform.showBannerAd({ style });
    expect(ads[0].style).toEqual(place);
  });

  it("calls back once per video, even if its first load fails, and uses the same ad for all", async () => {
    const { platform, ads } = openHost("wx", { rewardedVideoAd: enabled("v") });
    // Has to come after openHost, which clears the refusals.
    FakeAd.refusals.load = { errCode: 1 };
    platform.showRewardedVideoAd(request());
    // The failure arrives twice, as a rejected load and as an event, but "error" may be heard only
    // once.
    ads[0].tell("error", { errCode: 1 });
    expect(await taken()).toBe("before error");
    FakeAd.refusals = {};
    for (const isEnded of [false, true]) {
      platform.showRewardedVideoAd(request());
      // Takes out what the request itself has called, so that the next comparison sees only the
      // callbacks of closing.
      await taken();
      expect(ads.map(({ isShown }) => isShown)).toEqual([true]);
      ads[0].tell("close", { isEnded });
      expect(await taken()).toBe(isEnded ? "complete:true success" : "complete:false fail");
    }
  });

  it("calls back once per interstitial, discards refused ones, and preloads the next one", async () => {
    const { platform, ads, shown } = openHost("wx", { interstitialAd: enabled("a", "b") });
    FakeAd.refusals.show = "too soon";
    platform.showInterstitialAd(note("done"));
    ads[0].tell("load");
    expect(await taken()).toBe("done:false");
    // A late error of the ad that was already refused. It must not call back again, which the
    // empty text below confirms.
    ads[0].tell("error", {});
    FakeAd.refusals = {};
    platform.showInterstitialAd(note("done"));
    ads[1].tell("load");
    // The second ad has the id a, because the ids are cycled from the second one: b, then a.
    expect([await taken(), shown()]).toEqual(["", ["a"]]);
    ads[1].tell("close");
    expect(await taken()).toBe("done:true");
    // The third ad was created without a request: it is the preloaded one, and so not destroyed.
    expect(ads.map(({ isDestroyed }) => isDestroyed)).toEqual([true, true, false]);
  });

  it("makes three attempts at a sub-package, a second apart", async () => {
    // retryNum 0 falls back to 3 attempts.
    const { platform, host } = openHost("wx", { subpackage: { enable: true, retryNum: 0 } });
    host.loadSubpackage.mockImplementation(({ fail }) => fail());
    platform.loadSubpackage("d3", note("done"));
    // By 1.5 s two attempts have failed, but the game isn't told until the third has failed too.
    await loop.step(1.5);
    expect(heard).toEqual([]);
    await loop.step(5);
    expect(heard).toEqual(["done:false"]);
    expect(host.showToast.mock.calls.map(([{ title }]) => title)).toEqual(
      ["1次", "2次", ",请检查您的网络"].map((end) => `分包“d3”加载失败${end}`),
    );
  });

  it("needs no sub-packages on a client that can't load them", async () => {
    const { platform, host } = openHost("wx", {});
    // The platform holds this same object, so removing the function after openHost still takes
    // effect.
    Object.assign(host, { loadSubpackage: undefined });
    platform.loadSubpackage("d3", note("done"));
    expect(await taken()).toBe("done:true");
  });

  // Progress at 10 s restarts the limit, so at 20 s there is still one attempt. The limit ends at
  // 25 s, and the next attempt follows a second later, within the 27 s passed by then. After its
  // success another 60 s must bring neither a third attempt nor a second callback.
  it("gives up a sub-package after 15 s without progress", async () => {
    const { platform, host } = openHost("wx", { subpackage: { enable: true, retryNum: 0 } });
    let report = (_: { progress: number }) => {};
    host.loadSubpackage.mockReturnValueOnce({ onProgressUpdate: (listener: typeof report) => (report = listener) });
    platform.loadSubpackage("d3", note("done"));
    await loop.step(10);
    report({ progress: 0.5 });
    await loop.step(10);
    expect(host.loadSubpackage).toHaveBeenCalledOnce();
    await loop.step(7);
    host.loadSubpackage.mock.lastCall![0].success();
    await loop.step(60);
    expect([host.loadSubpackage.mock.calls.length, heard]).toEqual([2, ["done:true"]]);
  });

  it("stores the vibration setting, and omits an empty picture when sharing", () => {
    // Only storage links this platform to the next one, so the setting has to survive there.
    openHost("wx", {}).platform.vibrateEnableStatus = false;
    const { platform, host } = openHost("wx", { share: { enable: true, asset: [{ title: "玉", imageUrl: "" }] } });
    platform.vibrateShort();
    platform.share();
    expect(host.vibrateShort).not.toHaveBeenCalled();
    expect(host.shareAppMessage.mock.calls).toEqual([[{ title: "玉" }]]);
  });
});

// One section lacks ids and the other lacks enable, so both kinds are off. The video is answered
// with "error" alone, without a "before".
it.each(["wx", "qq", "oppo"] as const)("%s answers ads that are switched off once, and makes none", async (name) => {
  const { platform, ads } = openHost(name, { interstitialAd: { enable: true }, boxAd: { ids: ["x"] } });
  platform.showInterstitialAd(note("interstitial"));
  platform.showBoxAd(note("box"));
  platform.showRewardedVideoAd(request());
  platform.showBannerAd();
  expect([await taken(), ads]).toEqual(["interstitial box error", []]);
});

it.each([
  ["qq", { boxAd: enabled("box") }, {}],
  ["oppo", { gamePortalAd: enabled("p") }, { platformVersionCode: 1076 }],
] as const)("%s: goes on if the page with other games is never loaded", async (name, block, info) => {
  const { platform } = openHost(name, block, info);
  // A promise that never settles. Only the limit of 5000 ms in inTime can end the wait, hence the
  // step of 5.1 s.
  vi.spyOn(FakeAd.prototype, "load").mockImplementationOnce(() => new Promise(() => {}));
  if (name === "qq") platform.showBoxAd(note("done"));
  else platform.showGamePortalAd(note("done"));
  await loop.step(5.1);
  expect(await taken()).toBe("done");
});

it("calls back when QQ's box is closed, or can't be loaded", async () => {
  const { platform, ads, shown } = openHost("qq", { boxAd: enabled("box") });
  platform.showBoxAd(note("done"));
  // While the box is open nothing may be heard, since the game would go on behind it.
  expect([await taken(), shown()]).toEqual(["", ["box"]]);
  ads[0].tell("close");
  expect([await taken(), ads[0].isDestroyed]).toEqual(["done", true]);
  FakeAd.refusals.load = "no fill";
  platform.showBoxAd(note("done"));
  expect([await taken(), shown()]).toEqual(["done", []]);
});

describe("OPPO", () => {
  const ALL = { bannerAd: enabled("a", "b"), nativeAd: enabled("n"), gamePortalAd: enabled("p") };

  // The error ends the first request, so the load event that follows shows nothing. That loaded ad
  // serves the second request, which therefore hears "before" without a new load event. After
  // closing, the ad has to load again, and the third request hears nothing until it has.
  it("shows a video when it has loaded, unless the request was cancelled", async () => {
    const { platform, ads, shown } = openHost("oppo", { rewardedVideoAd: enabled("v") });
    platform.showRewardedVideoAd(request());
    ads[0].tell("error", { errCode: -3 });
    ads[0].tell("load");
    expect([await taken(), shown()]).toEqual(["empty", []]);
    platform.showRewardedVideoAd(request());
    ads[0].tell("close", { isEnded: true });
    expect(await taken()).toBe("before success complete");
    platform.showRewardedVideoAd(request());
    expect(await taken()).toBe("");
    ads[0].tell("load");
    ads[0].tell("close", { isEnded: false });
    expect(await taken()).toBe("before fail complete");
  });

  // The banner appears at 1060 but not at 1050, the portal only at 1076. Two banner requests still
  // leave a single banner on the screen.
  it.each([
    [1050, []],
    [1060, ["a"]],
    [1076, ["a", "p"]],
  ])("at version %d shows %j", async (platformVersionCode, units) => {
    const { platform, shown } = openHost("oppo", ALL, { platformVersionCode });
    platform.showBannerAd();
    platform.showBannerAd();
    platform.showGamePortalAd(note("done"));
    expect([await taken(), shown()]).toEqual(["", units]);
  });

  it("continues if a portal can't be loaded", async () => {
    const { platform } = openHost("oppo", ALL, { platformVersionCode: 1076 });
    FakeAd.refusals.load = { errCode: 1 };
    platform.showGamePortalAd(note("done"));
    expect(await taken()).toBe("done");
  });

  // Native ads are drawn on the stage, so nothing is halved here. By default x is (750 - 500) / 2
  // = 125, with the ad at the bottom and a third as high as wide; right 10 gives 750 - 500 - 10 =
  // 240.
  it.each([
    [{}, { x: 125, y: 1334 - 500 / 3, width: 500 }],
    [
      { right: 10, top: 20 },
      { x: 240, y: 20, width: 500 },
    ],
  ])("places a native ad of style %j on the stage", (style, place) => {
    const { platform, ads } = openHost("oppo", ALL, { platformVersionCode: 1060 });
    platform.showNativeAd2Banner({ style });
    // The node exists on the stage only after this event, and its adId is the one reported on a
    // click.
    ads[0].tell("load", { adList: [{ adId: "7", imgUrlList: [] }] });
    expect(stage.at("nativeAd")).toMatchObject(place);
    stage.at("nativeAd").event("click");
    expect(ads[0].reportAdClick).toHaveBeenCalledWith({ adId: "7" });
    platform.hideNativeAd2Banner();
    expect([stage.getChildByName("nativeAd"), ads[0].isDestroyed]).toEqual([null, true]);
  });
});
