import { expect, it } from "vitest";
import { Core, DATA_NAME, LAYER, UI_PATH } from "../../core";
import { openGame, pass } from "../../core/pages/test-pages";
import type { ShopItem } from "./shop-item";
import { shopItem, shopPage } from "./shop-page.layout";

const [UNKNOWN, SOAP, TOWEL] = [999, 40004, 40010];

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
