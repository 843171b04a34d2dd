import { playThrough } from "#tests/play";
import { JADE_ROWS } from "../../game_a/kelto/jade/jade-rows";
import type { SellJadeData } from "../../game_a/kelto/record";
import { chooseJade } from "./carving-steps";
import { answer, goTo, openShop, rawStone, saved, started } from "./shop-steps";
import { pickStone, scrapeOpen } from "./workshop-steps";

const sell = JADE_ROWS.map(
  ({ type, id, min_scale }): SellJadeData => ({
    type,
    price: 1000 + id,
    stone: rawStone(`jade ${id}`, { skinned: true }),
    stoneWorld: { x: 375, y: 700, rot: 0, scale: 1.6 },
    jadeWorld: { x: 375, y: 700, rot: 0, scale: min_scale },
    loc: { x: 0, y: 0, rot: 0, scale: 1 },
    sellPlaced: false,
  }),
);
const sellCustomerQueue = sell
  .slice(0, 9)
  .map((jade, at) => ({ jade, bid: 900, customerId: at + 1, rx: 0.5, ry: 0.5 }));
const stock = [rawStone("jade 7", { skinned: true }), rawStone("jade246")];
const PLAYER = saved({ stock, sell, sellCustomerQueue, sellCustomerArrivedDay: 1, sellCustomerArrivedToday: 5 });

// Each shot fails if the textures exceed their budget.
playThrough("game_a", "all pages, jades and hands in one sitting fit the graphics card", PLAYER, async (game) => {
  await started(game);
  await game.shot("title");
  await openShop(game);
  await game.shot("market");
  await goTo(game, "edit");
  await pickStone(game, 1);
  await scrapeOpen(game, 0.01);
  await game.shot("scraping");
  await game.page.evaluate("editview.enterShow()");
  await game.step(0.5);
  await pickStone(game, 0);
  for (const { type } of JADE_ROWS) await chooseJade(game, type);
  await game.shot("twelve forms");
  await game.tap("m_edit/m_work_done_2");
  await game.step(0.5);
  await goTo(game, "sell");
  await game.step(0.5);
  for (const _ of sellCustomerQueue.slice(1)) await answer(game, false);
  await game.shot("twelve carvings, the ninth hand");
  await answer(game, false);
  await goTo(game, "buy");
  await game.shot("market again");
});
