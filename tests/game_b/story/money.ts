import { COIN_TYPE } from "../../../game_b/scripts/core/coins/coin-type";
import { BUILDING_ID, ITEM_TYPE } from "../../../game_b/scripts/core/enums";
import { DATA_NAME } from "../../../game_b/scripts/core/save/data-name";
import type { ItemData } from "../../../game_b/scripts/core/save/records";
import type { Errand } from "./errands";
import { game } from "./game";
import { topPage } from "./screen";
import { isDistrict, PAGE_OF } from "./ways";

/** Maximum number of items that are taken to the stall at once. */
const LOAD = 9;

type Place = { table: "Cairn" | "WishTree" | "Fish" | "Hunt"; share: number; seconds: number };

/** Places where items can be found for free, the fraction of successful attempts, and their duration. */
const PLACES = new Map<BUILDING_ID, Place>([
  [BUILDING_ID.quarry, { table: "Cairn", share: 1, seconds: 4 }],
  [BUILDING_ID.wish, { table: "WishTree", share: 1, seconds: 4 }],
  [BUILDING_ID.fishery, { table: "Fish", share: 1, seconds: 9 }],
  [BUILDING_ID.hunt, { table: "Hunt", share: 1, seconds: 12 }],
]);

export const gold = (): number => game.core.coin.get(COIN_TYPE.gold);

/** Earnings from which on it is worth visiting the building. */
const RIPE = 8000;

const ripeBuilding = (): number | undefined => {
  // Unlike `map`, `Array.from` also visits the gaps of a sparse list.
  const earned = Array.from(
    game.core.data.get(DATA_NAME.buildingEarningTimeArr),
    (seconds, building) => (Number(seconds) || 0) * game.rules.getBuildingEarning(building),
  );
  const most = Math.max(...earned);
  return most >= RIPE ? earned.indexOf(most) : undefined;
};

/** What to do until the player can pay this price. */
export const goldToPay = (price: number): Errand | undefined => (gold() < price ? earn(price) : undefined);

export function earn(goal: number): Errand {
  const building = isDistrict(topPage()?.name ?? "") && ripeBuilding();
  if (building) return { page: `Earnings ${building}`, isWork: true };
  const order = game.rules.getRandomIndent()?.itemDataArr;
  if (order?.every(({ itemId }) => game.core.data.getItem(itemId).itemNum > 0))
    return { page: "MerchantPage2", isWork: true };
  const goods = goodsForSale();
  const worth = goods.reduce((sum, { itemId, itemNum }) => sum + itemNum * costOf(itemId), 0);
  const count = goods.reduce((sum, { itemNum }) => sum + itemNum, 0);
  const isSelling = topPage()?.name === "StallPage" || topPage()?.name.startsWith("Bag");
  if (count >= LOAD || gold() + worth >= goal || (isSelling && count > 0)) return { page: "StallPage", isWork: true };
  return { page: PAGE_OF[bestPlace()], isWork: true };
}

/** Items that can be sold on the street stall, and that no task or order needs. */
export function goodsForSale(): ItemData[] {
  const ordered = game.rules.getRandomIndent()?.itemDataArr.map(({ itemId }) => itemId) ?? [];
  return game.core.data.get(DATA_NAME.bagData).filter(({ itemId, itemNum }) => {
    const item = game.core.config.getItem(itemId);
    const isWanted = game.rules.isTaskItem(itemId) || ordered.includes(itemId);
    return itemNum > 0 && item?.Shelving === 0 && item.Type !== ITEM_TYPE.seed && !isWanted;
  });
}

const costOf = (itemId: number): number => game.core.config.getItem(itemId)?.Cost ?? 0;

function bestPlace(): BUILDING_ID {
  const open = [...PLACES].filter(([id]) => game.rules.isUnlockBuild(id, false));
  if (open.length === 0) throw new Error("There is no way to earn gold");
  return open.reduce((best, place) => (worthOf(place[1]) > worthOf(best[1]) ? place : best))[0];
}

/** Average earnings in gold per second. */
function worthOf({ table, share, seconds }: Place): number {
  const rows = game.core.config.get(table).filter(({ TaskId }) => !TaskId);
  const weight = rows.reduce((sum, { Weight }) => sum + Weight, 0);
  return (share * rows.reduce((sum, row) => sum + row.Weight * costOf(row.ItemId), 0)) / weight / seconds;
}
