import type { Samples } from "../../../trial/samples";
import { Core, UI_PATH } from "../../core";

export default {
  [UI_PATH.ShopDetailPage]: () => {
    const { ItemId: itemId } = Core.config.getShopItem({ shopId: 1 })!;
    return { itemData: { itemId, itemNum: 5 }, itemConfig: Core.config.getItem(itemId) };
  },
} satisfies Samples;
