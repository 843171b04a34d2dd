import { Core } from "../core";
import { type BUILDING_ID, type ITEM_TYPE, TASK_TYPE } from "../enums";
import { DATA_NAME } from "../save/data-name";
import { CONFIG_NAME } from "../tables/config-name";
import type { ItemPair, ItemRow } from "../tables/rows";
import { openTask } from "./tasks/task-records";

export function held(itemId: number): number {
  return Core.data.getItem(itemId).itemNum;
}

export const holdsAll = (pairs: readonly ItemPair[]): boolean =>
  pairs.every(([itemId, count]) => held(itemId) >= count);

/** Whether the bag contains items of this type. */
export const holdsType = (type: ITEM_TYPE): boolean =>
  Core.data
    .get(DATA_NAME.bagData)
    .some(({ itemId, itemNum }) => itemNum > 0 && Core.config.getItem(itemId)?.Type === type);

/** Whether the street stall takes the item. Gifts that the open task asks for aren't sold: the shop may have no other. */
export function isForSale(itemId: number): boolean {
  const task = openTask()?.row;
  const isGift = task?.type === TASK_TYPE.giveHxlItem && task.Requirement?.some(([wantedId]) => wantedId === itemId);
  return Core.config.getItem(itemId)?.Shelving === 0 && !isGift;
}

export const nameOf = (itemId: number): string => Core.config.getItem(itemId)?.Name ?? "";

/** Whether the item can be obtained at this building. Some, like gold, can be obtained anywhere. */
export function isHadAt(itemId: number, buildingId: BUILDING_ID): boolean {
  const item = Core.config.getItem(itemId);
  return item !== undefined && (!item.BuildId || item.BuildId === buildingId);
}

/** Seeds by their crops, cached for each item table, since lists request hundreds at once. */
const seeds = new WeakMap<readonly ItemRow[], Map<number | undefined, ItemRow>>();

/** The seed that grows into this item. */
export function getSeedItemConfig(itemId: number): ItemRow | undefined {
  const items = Core.config.get(CONFIG_NAME.itemConfig);
  if (!seeds.has(items)) seeds.set(items, new Map(items.map((item) => [item.Crops, item])));
  return seeds.get(items)?.get(itemId);
}
