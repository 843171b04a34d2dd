import { expect, playThrough } from "#tests/play";
import type { ScriptedHost } from "../hosts";
import { openPage } from "./open-page";

declare const scriptedHost: ScriptedHost;

const host = { global: "tt" };

playThrough("game_b", "on a host the game starts after its login", { host }, async (game) => {
  await game.until("PlotPage");
  const calls = (await game.hostCalls()).map(([operation]) => operation);
  expect(calls).toEqual(expect.arrayContaining(["getUpdateManager", "login", "setKeepScreenOn"]));
});

const refusing = { host: { ...host, failures: { login: { errMsg: "offline" } } } };

playThrough("game_b", "where the login fails the player is told, and can try again", refusing, async (game) => {
  await game.until("LoadingView/retry");
  await game.shot("refused");
  await game.tap("LoadingView/retry");
  await game.until("LoadingView/retry");
  expect((await game.hostCalls()).filter(([operation]) => operation === "login")).toHaveLength(2);
});

const noAd = { errCode: 1004, errMsg: "no ad" };
const withoutAds = { host: { ...host, failures: { "RewardedVideoAd.show": noAd, "RewardedVideoAd.load": noAd } } };

playThrough("game_b", "a game of dice goes on if a video can't be shown", withoutAds, async (game) => {
  await openPage(game, "pub/page/PubPage", { save: "end" });
  await game.tap("PubPage/playBtn");
  await game.step(1.2);
  await game.tap("PubPage/play3Btn");
  await game.step(0.5);
  await game.shot("no video");
  await game.tap("PubPage/play2Btn");
  await game.step(0.5);
  expect((await game.find("PubPage/play2Btn"))?.visible).toBeFalsy();
});

const slow = { host: { ...host, silent: ["RewardedVideoAd.show"], failures: { "RewardedVideoAd.load": noAd } } };

playThrough(
  "game_b",
  "nothing is touched while a video loads, and one that comes after the next was refused pays for another offer",
  slow,
  async (game) => {
    await openPage(game, "fishery/page/FisheryPage", { save: "end" });
    await game.tap("FisheryPage/openFiveBtn");
    await game.step(1);
    await game.tap("FisheryPage/backBtn");
    await game.step(13);
    expect((await game.find("FisheryPage"))?.visible).toBe(true);
    await game.step(2);
    await game.shot("the player is told");
    await game.tap("FisheryPage/openFiveBtn");
    await game.step(1);
    await game.page.evaluate((error) => scriptedHost.pending[1].fail(error), noAd);
    await game.step(1);
    await game.shot("refused");
    await game.page.evaluate(() => scriptedHost.pending[0].succeed());
    await game.step(0);
    await game.tap("FisheryPage/backBtn");
    await game.step(30);
    expect((await game.find("FisheryPage"))?.visible).toBe(true);
    await game.hostTells("RewardedVideoAd", "Close", { isEnded: true });
    await game.tap("FisheryPage/backBtn");
    await game.step(1);
    expect((await game.find("FisheryPage"))?.visible).toBeFalsy();
    await openPage(game, "fishery/page/FisheryPage");
    await game.tap("FisheryPage/openFiveBtn");
    await game.until("FishingPage");
  },
);
