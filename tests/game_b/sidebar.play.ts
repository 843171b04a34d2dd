import { expect, playThrough } from "#tests/play";
import { openPage } from "./open-page";

const host = { global: "tt" };

playThrough("game_b", "the sidebar's reward is paid once a day", { host }, async (game) => {
  const gold = async () => JSON.parse((await game.storage()).pebko_localData).coinData.goldNum;

  await openPage(game, "sidebar/page/SidebarPage", { save: "middle" });
  await game.shot("leads to the sidebar");
  await game.tap("SidebarPage/openSidebarBtn");
  await game.step(0.3);
  expect((await game.hostCalls()).map(([operation]) => operation)).toContain("navigateToScene");
  await game.hostTells("", "Show", { scene: "021036" });
  await game.until("SidebarPage/getSidebarAwardBtn");
  await game.shot("reward");
  await game.tap("SidebarPage/getSidebarAwardBtn");
  await game.tap("SidebarPage/getSidebarAwardBtn");
  await game.step(1);
  expect([await gold(), await game.find("SidebarPage")]).toEqual([864_000, null]);
});

playThrough("game_b", "a player who can't pay is revived by a video", async (game) => {
  await openPage(game, "set/page/ReplayPage", { save: "middle" });
  await game.shot("revive");
  await game.tap("ReplayPage/sureBtn");
  await game.until(async () => !(await game.find("ReplayPage")));
});
