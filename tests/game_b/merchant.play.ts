import { expect, type Game, playThrough } from "#tests/play";
import { openPage } from "./open-page";

const GOODS = 4;
const record = async (game: Game) => JSON.parse((await game.storage()).pebko_localData);
const countOf = ({ bagData }: { bagData: { itemNum: number }[] }) =>
  bagData.reduce((sum, { itemNum }) => sum + itemNum, 0);

playThrough("game_b", "the merchant's order is delivered, and its task is done", async (game) => {
  await openPage(game, "merchant/page/MerchantPage", { save: "10016" });
  await game.step(0.5);
  await game.tap("MerchantPage/submitBtn");
  await game.until(() => game.says("物品不足"));
  await game.tap("MerchantPage/MerchantItem[2]/hintBtn");
  await game.step(0.3);
  await game.shot("goods are missing");
  await openPage(game, "gm/page/GmPage");
  await game.tap("GmPage/finishTaskBtn");
  await game.step(0.3);
  const before = await record(game);

  await openPage(game, "merchant/page/MerchantPage");
  await game.tap("MerchantPage/raisePriceBtn");
  await game.step(0.5);
  await game.shot("raised");
  await game.tap("MerchantPage/submitBtn");
  await game.until("TaskFinishUI");
  await game.step(0.2);
  await game.shot("delivered");
  const after = await record(game);
  expect(countOf(before) - countOf(after)).toBe(GOODS);
  expect(after.coinData.goldNum).toBeGreaterThan(before.coinData.goldNum);
});

playThrough("game_b", "the merchant comes with an order of his own, and again when he is called", async (game) => {
  await openPage(game, "merchant/page/MerchantPage2", { save: "merchant" });
  await game.step(0.5);
  await game.shot("first order");
  await game.tap("MerchantPage2/raisePriceBtn");
  await game.step(0.5);
  await game.shot("raised once");
  await game.tap("MerchantPage2/submitBtn");
  await game.until(async () => !(await game.find("MerchantPage2")));
  await openPage(game, "merchant/page/MerchantPage2");
  await game.step(0.5);
  await game.shot("no order");
  await game.tap("MerchantPage2/addRandomIndentBtn");
  await game.step(0.5);
  await game.shot("called");
  expect((await record(game)).randomIndentData.itemDataArr).toHaveLength(5);
  const panel = (await game.find("MerchantPage2/bgNd"))!;
  await game.tap({ x: panel.x + panel.width / 2, y: panel.y + panel.height + 40 });
  await game.until(async () => !(await game.find("MerchantPage2")));
});
