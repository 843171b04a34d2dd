import type { Samples } from "../../../trial/samples";
import { BAG_TYPE, Core, DATA_NAME, UI_PATH } from "../../core";
import type { BagDetailData, BagOpenData } from "./bag-data";

export default {
  [UI_PATH.BagPage2]: (): BagOpenData => ({ bagType: BAG_TYPE.stall, stallPosId: 1 }),
  [UI_PATH.BagDetailPage]: (): BagDetailData => {
    const [itemData] = Core.data.get(DATA_NAME.bagData);
    return { itemData, itemConfig: Core.config.getItem(itemData.itemId)!, stallPosId: 1 };
  },
} satisfies Samples;
