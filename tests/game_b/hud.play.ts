import { expect, playThrough } from "#tests/play";
import type { Core as GameCore } from "../../game_b/scripts/core";
import { COIN_TYPE } from "../../game_b/scripts/core/coins/coin-type";
import { BUILDING_ID } from "../../game_b/scripts/core/enums";
import { openPage } from "./open-page";

declare const Core: typeof GameCore;

playThrough("game_b", "the HUD leads from district to district", async (game) => {
  await openPage(game, "house/page/HousePage", { save: "10024" });
  await game.shot("home");
  await game.tap("MenuItem/goOutBtn");
  await game.until("SlumPage/MenuItem");
  await game.step(0.5);
  await game.shot("slum");
  await game.tap("MenuItem/richAreaBtn");
  await game.until(() => game.says("暂未开放"));
  expect(await game.find("RichAreaPage")).toBeNull();

  await openPage(game, "slum/page/SlumPage", { save: "middle" });
  await game.tap("MenuItem/richAreaBtn");
  await game.until("RichAreaPage/MenuItem");
  await game.step(0.5);
  await game.shot("rich district");
  await game.tap("MenuItem/houseBtn");
  await game.until("HousePage/MenuItem");

  await openPage(game, "slum/page/SlumPage", { save: "10133" });
  await game.tap("MenuItem/houseBtn");
  await game.until(() => game.says("请先完成避难所任务"));
  await openPage(game, "refuge/page/RefugePage");
  await game.shot("refuge");
  expect((await game.find("MenuItem/gamePlanBtn"))?.visible).toBe(false);
});

playThrough("game_b", "the phone rings as soon as there is enough gold for a transfer", async (game) => {
  const dot = async () => (await game.find("MenuItem/phoneRedDotNd"))?.visible ?? false;
  await openPage(game, "slum/page/SlumPage", { save: "10082" });
  expect(await dot()).toBe(false);
  await game.page.evaluate((gold) => Core.coin.modify(gold, 600_000), COIN_TYPE.gold);
  await game.step(2);
  await game.shot("rings");
  expect(await dot()).toBe(true);
});

playThrough("game_b", "the open task folds away, and is there at a tap", async (game) => {
  const width = async () => (await game.find("MenuItem/taskBar"))?.width ?? 0;
  await openPage(game, "house/page/HousePage", { save: "10009" });
  await game.step(3);
  expect(await width()).toBeGreaterThan(100);
  await game.tap("MenuItem/foldBtn");
  await game.step(0.3);
  expect(await width()).toBe(0);
  await game.tap("MenuItem/taskBtn");
  await game.step(0.3);
  expect(await width()).toBeGreaterThan(100);
  await game.step(1.2);
  expect(await width()).toBe(0);
});

playThrough("game_b", "the order panel counts what comes in", async (game) => {
  await openPage(game, "prefabs/order/OrderItem", { save: "10054", data: { buildingId: BUILDING_ID.wish } });
  await game.shot("orders");
  await game.page.evaluate(() => Core.data.addItem(71020));
  await game.until(() => game.says("1/1"));
  await game.shot("one of five");
});

const host = { global: "tt", answers: { checkScene: { isExist: true } } };

playThrough("game_b", "on a host with a sidebar the HUD offers its reward", { host }, async (game) => {
  await openPage(game, "slum/page/SlumPage", { save: "start" });
  await game.until("MenuItem/sidebarBtn");
  await game.step(0.5);
  await game.shot("sidebar");
});
