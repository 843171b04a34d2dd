import { beforeEach, expect, it } from "vitest";
import {
  COIN_TYPE,
  type ComponentBase,
  Core,
  DATA_NAME,
  GAME_ID,
  GameUtil,
  LAYER,
  UI_PATH,
  type UiPath,
} from "../../core";
import { openGame, pass } from "../../core/pages/test-pages";
import { callLog } from "../../core/rules/test-game";
import { merchantItem, merchantPage, merchantPage2 } from "./merchant-page.layout";
import type { OrderPage } from "./order-page";

const [WISHES, FISHERY, STALL, PUB] = [10016, 10021, 10005, 10076];

const held = (ids: readonly number[]) => ids.map((itemId) => Core.data.getItem(itemId).itemNum);
const give = (ids: readonly number[], itemNum: number) => {
  for (const itemId of ids) Core.data.addItem(itemId, { itemNum, bHint: false });
};
const goodsOf = (indentId: number) => Core.config.getMerchantIndentConfig(indentId)!.Request.map(([itemId]) => itemId);
const worth = (ids: readonly number[]) => ids.reduce((sum, itemId) => sum + Core.config.getItem(itemId)!.Price, 0);

async function open(path: UiPath): Promise<OrderPage> {
  const page = (await Core.ui.openPage<ComponentBase>(LAYER.WINDOW_LAYER, path)) as OrderPage;
  page.init();
  await pass();
  return page;
}

/** Returns how much the player is paid. */
async function deliver(page: OrderPage): Promise<number> {
  const before = Core.coin.get(COIN_TYPE.gold);
  await pass(0.3);
  page.rc.get("submitBtn").emit("click");
  page.rc.get("submitBtn").emit("click");
  return Core.coin.get(COIN_TYPE.gold) - before;
}

async function raise(page: OrderPage, times: number): Promise<void> {
  for (let i = 0; i < times; i++) {
    await pass(0.3);
    page.rc.get("raisePriceBtn").emit("click");
  }
}

beforeEach(() =>
  openGame(
    [UI_PATH.MerchantPage, merchantPage],
    [UI_PATH.MerchantPage2, merchantPage2],
    ["merchant/prefab/MerchantItem", merchantItem],
  ),
);

it.each([
  ["the task that asks for the goods", WISHES, 1, true],
  ["a task that asks for gold to buy with", FISHERY, 2, false],
  ["a task that the payment itself finishes", STALL, 1, true],
])("an order removes its items only once during %s", async (_, taskId, indentId, isDone) => {
  GameUtil.unlockTask(taskId);
  GameUtil.addMerchantIndent(indentId);
  const goods = goodsOf(indentId);
  give(goods, 2);
  const page = await open(UI_PATH.MerchantPage);
  await raise(page, 2);
  expect(await deliver(page)).toBeCloseTo(worth(goods) * 1.7, 6);
  expect(held(goods)).toEqual(goods.map(() => 1));
  expect([GameUtil.isFinishTask(taskId), GameUtil.getUnfinishedMerchantIndent()]).toEqual([isDone, undefined]);
});

it("nothing is sold if an item is missing", async () => {
  GameUtil.unlockTask(WISHES);
  const [missing, ...others] = goodsOf(1);
  give(others, 1);
  expect(await deliver(await open(UI_PATH.MerchantPage))).toBe(0);
  expect([held([missing, ...others]), callLog.at(-1)]).toEqual([[0, 1, 1, 1], "物品不足"]);
});

it.each([
  ["before the rich district opens", undefined, 1.4],
  ["after that", PUB, 2.5],
])("a random order raised once, %s", async (_, taskId, share) => {
  GameUtil.unlockRandomIndent(GAME_ID.unlockRandomIndent);
  if (taskId) GameUtil.createTaskData(taskId);
  const goods = GameUtil.getRandomIndent()!.itemDataArr.map(({ itemId }) => itemId);
  give(goods, 1);
  const page = await open(UI_PATH.MerchantPage2);
  await raise(page, 1);
  expect(await deliver(page)).toBeCloseTo(worth(goods) * share, 6);
  expect([held(goods), GameUtil.getRandomIndent()]).toEqual([goods.map(() => 0), null]);
  expect(Core.data.get(DATA_NAME.bFirstRandomIndent)).toBe(false);
});
