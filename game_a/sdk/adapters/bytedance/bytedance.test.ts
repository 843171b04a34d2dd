import { expect, test, vi } from "vitest";
import { answers, openHost } from "../../../../tests/game_a/hosts/open-host";

const inDouyin = { getSystemInfoSync: { appName: "Douyin" }, getLaunchOptionsSync: { scene: "021036" } };
const handlers = { success: expect.any(Function), fail: expect.any(Function) };

test("the launch scene is a string, and is updated whenever the game is shown", async () => {
  const { adapter, object } = await openHost("tt", { answers: inDouyin });
  expect(adapter.enterScene).toBe("021036");
  object.tell("", "Show", { scene: "011020" });
  expect(adapter.enterScene).toBe("011020");
});

test("ranks are sent in the host's format", async () => {
  const { adapter, asked } = await openHost("tt", { failures: { getImRankData: { errMsg: "offline" } } });
  adapter.setRankData(12345);
  adapter.getRankList();
  expect(await adapter.getRankData()).toEqual([]);
  expect(asked("setImRankData")).toEqual([{ dataType: 0, value: "12345", priority: 0, extra: "extra", ...handlers }]);
  expect(asked("getImRankList")[0]).toMatchObject({ rankTitle: "排行榜", rankType: "all", suffix: "分" });
});

test.each<[string, object, Record<string, unknown>, boolean]>([
  ["Douyin", { status: { exist: true } }, {}, true],
  ["Douyin", { status: { exist: false } }, {}, false],
  ["Douyin", {}, { checkShortcut: { errMsg: "offline" } }, false],
  ["devtools", {}, {}, true],
])("a shortcut in %s, answered %j, failing %j", async (appName, checkShortcut, failures, exists) => {
  const script = { answers: { getSystemInfoSync: { appName }, checkShortcut }, failures };
  const { adapter, asked } = await openHost("tt", script);
  expect(await adapter.hasShortcutInstalled()).toBe(exists);
  expect(asked("checkShortcut")).toHaveLength(appName === "Douyin" ? 1 : 0);
});

test("a player without a name is a guest, unless the authorisation was refused", async () => {
  const unnamed = (await openHost("tt", { failures: { getUserInfo: {}, getSetting: {} } })).adapter;
  expect([await unnamed.getUserInfo(), unnamed.userInfo.nickName]).toEqual([null, "游客9527"]);
  const refused = (await openHost("tt", { failures: { authorize: {} } })).adapter;
  expect([await refused.getUserInfo(), refused.userInfo]).toEqual([null, {}]);
});

test("a recording is shared from its end to the start of the next", async () => {
  const script = { answers: { ...inDouyin, shareAppMessage: { videoId: "v1" } } };
  const { adapter, object, asked } = await openHost("tt", script, { block: { gameName: "Shop" } });
  const { recorder } = adapter;
  recorder.stop();
  recorder.start();
  object.tell("GameRecorderManager", "Start");
  expect(await recorder.shareVideo()).toBe("");
  recorder.stop();
  object.tell("GameRecorderManager", "Stop", { videoPath: "file" });
  expect(await recorder.shareVideo()).toBe("v1");
  expect(asked("GameRecorderManager.stop")).toHaveLength(1);
  expect(asked("shareAppMessage")[0]).toMatchObject({ extra: { videoPath: "file", videoTopics: ["Shop", "小游戏"] } });
  object.tell("GameRecorderManager", "Start");
  expect(await recorder.shareVideo()).toBe("");
});

test("the feed card is delayed by eight hours, and the first entry from it is reported", async () => {
  const script = { answers: { ...inDouyin, getLaunchOptionsSync: { scene: "023041" } } };
  const { adapter, object, asked, platform } = await openHost("tt", script);
  const entered = vi.fn();
  platform.event.on("feedEnter", entered);
  adapter.reportScene(7);
  object.tell("", "FeedStatusChange", { type: "feedEnter" });
  object.tell("", "FeedStatusChange", { type: "feedExit" });
  expect(entered).toHaveBeenCalledOnce();
  expect(asked("storeFeedData")[0]).toMatchObject({ rightValue: `${Date.UTC(2040, 0, 1, 8)}` });
});

test("a new interstitial is created after each one, and an update is applied if the player agrees", async () => {
  const { adapter, object, asked } = await openHost("tt", { answers: inDouyin });
  for (const made of [1, 1, 2]) {
    adapter.ads.showInterstitialAd();
    await answers();
    expect(asked("createInterstitialAd")).toHaveLength(made);
    if (asked("InterstitialAd.show").length === 2) object.tell("InterstitialAd", "Close");
  }
  object.tell("", "Show", {});
  object.tell("UpdateManager", "UpdateReady");
  const [dialog] = asked("showModal") as { success(answer: object): void }[];
  dialog.success({ confirm: false });
  expect(asked("UpdateManager.applyUpdate")).toEqual([]);
  dialog.success({ confirm: true });
  expect(asked("UpdateManager.applyUpdate")).toHaveLength(1);
});
