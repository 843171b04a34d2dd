import { expect, it } from "vitest";
import { Core, DATA_NAME, GameUtil, LAYER, UI_PATH } from "../../core";
import { openGame, pass } from "../../core/pages/test-pages";
import type { ShopItem } from "./shop-item";
import { shopItem, shopPage } from "./shop-page.layout";
import { lacksNeeded } from "./stock";

const [UNKNOWN, CREAM, SOAP, TOWEL] = [999, 40002, 40004, 40010];
const ASKS_FOR_CREAM = 10010;

it.each([
  ["isn't on the shelf", [SOAP], 1, true],
  ["is sold out", [CREAM], 0, true],
  ["lies on the shelf", [SOAP, CREAM], 1, false],
])("advises to restock if the wanted cream %s", async (_, ids, itemNum, isAdvised) => {
  await openGame([UI_PATH.ShopPage, shopPage], ["shop/prefab/ShopItem", shopItem]);
  GameUtil.createTaskData(ASKS_FOR_CREAM);
  Core.data.set(DATA_NAME.shopData, { value: ids.map((itemId) => ({ itemId, itemNum })) });
  expect(lacksNeeded()).toBe(isAdvised);
});

it("offers its stored goods, without those that don't exist any more", async () => {
  await openGame([UI_PATH.ShopPage, shopPage], ["shop/prefab/ShopItem", shopItem]);
  const value = [SOAP, UNKNOWN, TOWEL].map((itemId) => ({ itemId, itemNum: 1 }));
  Core.data.set(DATA_NAME.shopData, { value });
  const page = (await Core.ui.openPage(LAYER.WINDOW_LAYER, UI_PATH.ShopPage))!;
  page.init();
  await pass();
  const cells = page.rc.get("shopLayer").children.map((cell) => cell.getComponent<ShopItem>("ShopItem")!);
  expect(cells.map(({ itemConfig }) => itemConfig.ItemId)).toEqual([SOAP, TOWEL]);
  expect(Core.data.get(DATA_NAME.shopData)).toEqual(value);
});
