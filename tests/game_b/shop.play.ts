import { expect, playThrough } from "#tests/play";
import { openPage } from "./open-page";

const PAGE = "shop/page/ShopPage";

playThrough("game_b", "what the shop sells is in the bag", async (game) => {
  const record = async () => JSON.parse((await game.storage()).pebko_localData);
  const goods = async () => (await record()).shopData.map(({ itemId }: { itemId: number }) => itemId);

  await openPage(game, PAGE, { save: "10002" });
  const before = await goods();
  const { itemNum: stock } = (await record()).shopData[0];
  await game.shot("shop");
  await game.tap("ShopPage/ShopItem");
  await game.step(0.5);
  for (let more = 0; more < 2; more++) {
    await game.tap("ShopDetailPage/addBtn");
    await game.step(0.25);
  }
  await game.shot("three of them");
  await game.tap("ShopDetailPage/buyBtn");
  await game.tap("ShopDetailPage/buyBtn");
  await game.step(0.6);
  await game.shot("bought");
  const { bagData, shopData, coinData } = await record();
  expect(bagData).toContainEqual({ itemId: before[0], itemNum: 3 });
  expect([shopData[0].itemNum, coinData.goldNum]).toEqual([stock - 3, 800]);

  await game.tap("ShopPage/refreshShopBtn");
  await game.step(0.8);
  await game.shot("restocked");
  expect(await goods()).not.toEqual(before);

  await openPage(game, "bag/page/BagPage");
  await game.until(() => game.says("x3"));
});

playThrough("game_b", "the tutorial leads to what a task asks for", async (game) => {
  await openPage(game, PAGE, { save: "10003" });
  await game.step(0.7);
  await game.shot("taught");
  await game.tap("ShopPage/ShopItem[5]");
  await game.step(1);
  await game.tap("ShopDetailPage/buyBtn");
  await game.until("TaskFinishUI");
  await game.step(0.4);
  await game.shot("task done");
  expect(await game.find("GuidePage")).toBeNull();

  await openPage(game, PAGE, { save: "10036" });
  await game.step(0.7);
  await game.shot("three things wanted");
});
