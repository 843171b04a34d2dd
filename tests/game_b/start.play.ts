import { expect, playThrough } from "#tests/play";
import { openPage } from "./open-page";

playThrough("game_b", "starts, and opens pages on prepared saves", async (game) => {
  await game.shot("loading");
  await game.until("HousePage");
  await game.shot("house");
  expect(JSON.parse((await game.storage()).pebko_localData).plotIdArr).toEqual([1, 2, 3, 4]);
  await openPage(game, "house/page/HousePage", { save: "end" });
  expect(JSON.parse((await game.storage()).pebko_localData).coinData.goldNum).toBe(38_640_000);
});

const offline = { blocked: ["plot/catalog.json"], expectedErrors: [/Can't load bundle "plot"/] };

playThrough("game_b", "where a bundle can't be had the player is told, and can try again", offline, async (game) => {
  await game.until("LoadingView/retry");
  await game.shot("offline");
  await game.page.unrouteAll();
  await game.tap("LoadingView/retry");
  await game.until("HousePage");
});
