import { Core } from "../../core";
import { BUILDING_ID } from "../../enums";
import { DATA_NAME } from "../../save/data-name";
import type { ShopRow } from "../../tables/rows";
import { drawFish, drawHuntCatch, drawQuarryFinds, drawWishes } from "./gathering";
import { drawSeeds } from "./seeds";
import { drawGoods } from "./trade";

/** Paid draws of no items yield only those that the player needs. */
const NEEDED_FROM: Partial<Record<BUILDING_ID, () => unknown[]>> = {
  [BUILDING_ID.shop]: () => drawGoods(0).filter(isMissing),
  [BUILDING_ID.quarry]: () => drawQuarryFinds(1, 0),
  [BUILDING_ID.wish]: () => drawWishes(1, 0),
  [BUILDING_ID.farm]: () => drawSeeds(0),
  [BUILDING_ID.fishery]: () => drawFish(1, 0),
  [BUILDING_ID.hunt]: () => drawHuntCatch({ ropes: 5, bIronChain: false, peopleNum: 5 }),
};

/**
 * Whether a paid draw at this building is sure to contain an item that a task or an order still needs. For the shop,
 * items that it already offers don't count.
 */
export function isNeedDrawn(buildingId: BUILDING_ID): boolean {
  return (NEEDED_FROM[buildingId]?.() ?? []).length > 0;
}

function isMissing({ ItemId }: ShopRow): boolean {
  return !Core.data.get(DATA_NAME.shopData).some(({ itemId, itemNum }) => itemId === ItemId && itemNum > 0);
}
