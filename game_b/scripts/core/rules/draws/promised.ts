import { BUILDING_ID } from "../../enums";
import { drawFish, drawHuntCatch, drawQuarryFinds, drawWishes } from "./gathering";
import { drawSeeds } from "./seeds";
import { drawGoods } from "./trade";

/** Paid draws of no items yield only those that the player needs. */
const NEEDED_FROM: Partial<Record<BUILDING_ID, () => unknown[]>> = {
  [BUILDING_ID.shop]: () => drawGoods(0),
  [BUILDING_ID.quarry]: () => drawQuarryFinds(1, 0),
  [BUILDING_ID.wish]: () => drawWishes(1, 0),
  [BUILDING_ID.farm]: () => drawSeeds(0),
  [BUILDING_ID.fishery]: () => drawFish(1, 0),
  [BUILDING_ID.hunt]: () => drawHuntCatch({ ropes: 5, bIronChain: false, peopleNum: 5 }),
};

/** Whether a paid draw at this building is sure to contain an item that a task or an order still needs. */
export function isNeedDrawn(buildingId: BUILDING_ID): boolean {
  return (NEEDED_FROM[buildingId]?.() ?? []).length > 0;
}
