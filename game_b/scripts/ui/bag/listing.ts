/*
 * Selects bag entries for a purpose and decides which of them get a mark. Both start from what is
 * asked for: the open task affects the order and the marks, while story and random orders affect
 * the marks alone. Results refer to the bag's own entries, and what is already on the stall or in
 * the auction is left out for those two purposes.
 */
import { BAG_ITEM_TYPE, BAG_TYPE, Core, DATA_NAME, GameUtil, ITEM_TYPE } from "../../core";
import type { Listed } from "./bag-data";
import { countUnconsigned, isOnStall } from "./on-display";

/** All items of a kind, in the order in which they were obtained. */
export function listKind(kind = BAG_ITEM_TYPE.all): Listed[] {
  const listed = Core.data.get(DATA_NAME.bagData).flatMap((itemData) => {
    // Entries with a count of zero or without a configuration yield an empty array, which flatMap
    // drops.
    const itemConfig = itemData.itemNum > 0 ? Core.config.getItem(itemData.itemId) : undefined;
    return itemConfig ? [{ itemData, itemConfig }] : [];
  });
  return kind === BAG_ITEM_TYPE.all ? listed : listed.filter(({ itemConfig }) => itemConfig.BagType === kind);
}

/** Items that are suitable for a purpose. Those that the open task needs come first. */
export function listFor(use: BAG_TYPE): Listed[] {
  if (use === BAG_TYPE.stall)
    return listKind().filter(({ itemData }) => GameUtil.isForSale(itemData.itemId) && !isOnStall(itemData));
  if (use === BAG_TYPE.auction) return listLots();
  const needed = neededForTask(use);
  const fitting = listKind().filter(({ itemConfig }) => itemConfig.Type === MATERIAL[use]);
  const isNeeded = ({ itemConfig }: Listed) => needed.includes(itemConfig.ItemId);
  // Filtering twice keeps the order of obtaining within both groups: with B needed, A, B, C
  // becomes B, A, C.
  return [...fitting.filter(isNeeded), ...fitting.filter((item) => !isNeeded(item))];
}

/** Whether to mark an item as needed. */
export function isAskedFor(use: BAG_TYPE | undefined, itemId: number): boolean {
  // The stall, the auction and the general bag have no entry in MATERIAL, so nothing is marked
  // there.
  if (!use || !(use in MATERIAL)) return false;
  if (neededForTask(use).includes(itemId) || neededForStoryOrder(use).includes(itemId)) return true;
  const lacking = (GameUtil.getRandomIndent()?.itemDataArr ?? [])
    .filter((wanted) => Core.data.getItem(wanted.itemId).itemNum < wanted.itemNum)
    .map((wanted) => wanted.itemId);
  if (use === BAG_TYPE.farm) return seedsOf(lacking).includes(itemId);
  if (use !== BAG_TYPE.jadeSlicing) return false;
  // A slice is marked if at least one of its sculpture rows leads to a lacking item.
  return Core.config.getJadeSculptureConfig(itemId).some(({ AccId }) => lacking.includes(AccId));
}

const MATERIAL: Partial<Record<BAG_TYPE, ITEM_TYPE>> = {
  [BAG_TYPE.farm]: ITEM_TYPE.seed,
  [BAG_TYPE.jade]: ITEM_TYPE.jade,
  [BAG_TYPE.jadeSlicing]: ITEM_TYPE.jadeSlicing,
};

/** For stacks, only the units that aren't in the auction yet. */
const listLots = (): Listed[] =>
  listKind()
    .filter(({ itemConfig }) => itemConfig.Auction === 1)
    .map((item) => ({ ...item, itemNum: countUnconsigned(item.itemData) }))
    .filter(({ itemNum }) => itemNum > 0);

/**
 * A crop without a seed gives undefined, which matches no item id in the `includes` checks.
 */
const seedsOf = (crops: readonly number[]) => crops.map((crop) => GameUtil.getSeedItemConfig(crop)?.ItemId);

/**
 * Farm tasks name crops, but the bag holds seeds, so the requirements are translated first. For
 * other purposes the task's materials are compared directly. Without an open task the result is
 * empty.
 */
function neededForTask(use: BAG_TYPE): readonly (number | undefined)[] {
  const task = Core.config.getTaskConfig(GameUtil.getUnfinishedTask()?.taskId);
  if (use === BAG_TYPE.farm) return seedsOf(task?.Requirement?.map(([crop]) => crop) ?? []);
  return task?.Material ?? [];
}

function neededForStoryOrder(use: BAG_TYPE): readonly (number | undefined)[] {
  // Story orders count for the farm alone, and only while a task is unfinished.
  if (use !== BAG_TYPE.farm || !GameUtil.isExistUnfinishedTask()) return [];
  const order = Core.config.getMerchantIndentConfig(GameUtil.getUnfinishedMerchantIndent()?.indentId);
  return seedsOf(order?.Request.map(([crop]) => crop) ?? []);
}
