import { BAG_ITEM_TYPE, BAG_TYPE, Core, DATA_NAME, GameUtil, ITEM_TYPE } from "../../core";
import type { Listed } from "./bag-data";
import { countUnconsigned, isOnStall } from "./on-display";

/** All that is held, in the order in which it came. */
export function listKind(kind = BAG_ITEM_TYPE.all): Listed[] {
  const listed = Core.data.get(DATA_NAME.bagData).flatMap((itemData) => {
    const itemConfig = itemData.itemNum > 0 ? Core.config.getItem(itemData.itemId) : undefined;
    return itemConfig ? [{ itemData, itemConfig }] : [];
  });
  return kind === BAG_ITEM_TYPE.all ? listed : listed.filter(({ itemConfig }) => itemConfig.BagType === kind);
}

/** What fits a use. What the open task needs comes first. */
export function listFor(use: BAG_TYPE): Listed[] {
  if (use === BAG_TYPE.stall)
    return listKind().filter(({ itemData, itemConfig }) => itemConfig.Shelving !== 1 && !isOnStall(itemData));
  if (use === BAG_TYPE.auction) return listLots();
  const needed = neededForTask(use);
  const fitting = listKind().filter(({ itemConfig }) => itemConfig.Type === MATERIAL[use]);
  const isNeeded = ({ itemConfig }: Listed) => needed.includes(itemConfig.ItemId);
  return [...fitting.filter(isNeeded), ...fitting.filter((item) => !isNeeded(item))];
}

/** Whether an item gets the mark of what is asked for. */
export function isAskedFor(use: BAG_TYPE | undefined, itemId: number): boolean {
  if (!use || !(use in MATERIAL)) return false;
  if (neededForTask(use).includes(itemId) || neededForStoryOrder(use).includes(itemId)) return true;
  const lacking = (GameUtil.getRandomIndent()?.itemDataArr ?? [])
    .filter((wanted) => Core.data.getItem(wanted.itemId).itemNum < wanted.itemNum)
    .map((wanted) => wanted.itemId);
  if (use === BAG_TYPE.farm) return seedsOf(lacking).includes(itemId);
  if (use !== BAG_TYPE.jadeSlicing) return false;
  return Core.config.getJadeSculptureConfig(itemId).some(({ AccId }) => lacking.includes(AccId));
}

const MATERIAL: Partial<Record<BAG_TYPE, ITEM_TYPE>> = {
  [BAG_TYPE.farm]: ITEM_TYPE.seed,
  [BAG_TYPE.jade]: ITEM_TYPE.jade,
  [BAG_TYPE.jadeSlicing]: ITEM_TYPE.jadeSlicing,
};

/** Of a stack, those units that aren't consigned yet. */
const listLots = (): Listed[] =>
  listKind()
    .filter(({ itemConfig }) => itemConfig.Auction === 1)
    .map((item) => ({ ...item, itemNum: countUnconsigned(item.itemData) }))
    .filter(({ itemNum }) => itemNum > 0);

const seedsOf = (crops: readonly number[]) => crops.map((crop) => GameUtil.getSeedItemConfig(crop)?.ItemId);

function neededForTask(use: BAG_TYPE): readonly (number | undefined)[] {
  const task = Core.config.getTaskConfig(GameUtil.getUnfinishedTask()?.taskId);
  if (use === BAG_TYPE.farm) return seedsOf(task?.Requirement?.map(([crop]) => crop) ?? []);
  return task?.Material ?? [];
}

function neededForStoryOrder(use: BAG_TYPE): readonly (number | undefined)[] {
  if (use !== BAG_TYPE.farm || !GameUtil.isExistUnfinishedTask()) return [];
  const order = Core.config.getMerchantIndentConfig(GameUtil.getUnfinishedMerchantIndent()?.indentId);
  return seedsOf(order?.Request.map(([crop]) => crop) ?? []);
}
