import { BAG_ITEM_TYPE, BUILDING_ID, ITEM_TYPE } from "../../scripts/core/enums";
import type { ItemRow } from "../../scripts/core/tables/rows";
import { things } from "./things";

const GOLD: ItemRow = {
  ItemId: 1,
  Name: "金钱",
  Type: ITEM_TYPE.coin,
  BagType: BAG_ITEM_TYPE.all,
  Quality: -1,
  Cost: -1,
  Price: -1,
  Dup: 99,
  BuildId: 0,
  Shelving: -1,
  Crops: 0,
  Icon: 1,
  Auction: -1,
};

const BOARDS = things(BUILDING_ID.mountain, [[9003, "木板", 0, 1, 1, 1]]);

const PROPS: Parameters<typeof things>[1] = [
  [9001, "妈妈的戒指", 2, 8000],
  [9002, "三截蜡烛", 0, 1, 1, 1],
  [9004, "玉扣子", 1, 1, 1, 1],
];

/** Gold, and the items that the player receives in the story. */
export const KEEPSAKES = [GOLD, ...BOARDS, ...things(0, PROPS, { BagType: BAG_ITEM_TYPE.prop })];
