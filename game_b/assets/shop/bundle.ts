/*
 * Registers the shop page, its detail page and the shop item as prefabs under their paths.
 */
import { PREFAB } from "#engine/layout";
import { shopDetailPage } from "../../scripts/ui/shop/shop-detail-page.layout";
import { shopItem, shopPage } from "../../scripts/ui/shop/shop-page.layout";

export default [
  PREFAB.at({ "page/ShopPage": shopPage, "page/ShopDetailPage": shopDetailPage, "prefab/ShopItem": shopItem }),
];
