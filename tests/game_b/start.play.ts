import { expect, playThrough } from "#tests/play";
import { openPage } from "./open-page";

playThrough("game_b", "starts, and opens pages on prepared saves", async (game) => {
  await game.shot("loading");
  await game.until("PlotPage/plot1Nd");
  await openPage(game, "house/page/HousePage", { save: "end" });
  expect(JSON.parse((await game.storage()).pebko_localData).coinData.goldNum).toBe(38_640_000);
});

const offline = { blocked: ["plot/catalog"], expectedErrors: [/Can't load bundle "plot"/] };

playThrough("game_b", "where a bundle can't be had the player is told, and can try again", offline, async (game) => {
  await game.until("LoadingView/retry");
  await game.shot("offline");
  await game.page.unrouteAll();
  await game.tap("LoadingView/retry");
  await game.until("PlotPage");
});

const bare = {
  storage: { pebko_localData: JSON.stringify({ plotIdArr: [1, 2, 3, 4] }) },
  blocked: ["publicRes/hud-atlas"],
  expectedErrors: [/Can't load/],
};

playThrough("game_b", "the home doesn't open without the pictures of its buttons", bare, async (game) => {
  await game.until("LoadingView/retry");
  await game.page.unrouteAll();
  await game.tap("LoadingView/retry");
  await game.until(() => game.find("HousePage"));
  await game.shot("home");
});

const owing = JSON.stringify({
  plotIdArr: [1, 2, 3, 4],
  owedRewardArr: [{ itemDataArr: [{ itemId: 51004, itemNum: 2 }] }],
});

playThrough(
  "game_b",
  "what a closed game still owed is in the bag",
  { storage: { pebko_localData: owing } },
  async (game) => {
    await game.until(() => game.find("HousePage"));
    await game.step(0.5);
    const { bagData, owedRewardArr } = JSON.parse((await game.storage()).pebko_localData);
    expect(bagData).toContainEqual({ itemId: 51004, itemNum: 2 });
    expect(owedRewardArr).toEqual([]);
  },
);
