import { Core } from "../../core";
import { Dao } from "../../dao";
import { BUILDING_ID, TASK_TYPE } from "../../enums";
import { DATA_NAME } from "../../save/data-name";
import type { ItemData, TaskData } from "../../save/records";
import type { ItemPair, TaskRow } from "../../tables/rows";
import { getSeedItemConfig, held, isHadAt } from "../items";
import { openOrderOf } from "../orders/story-order";
import { openTask } from "./task-records";

export interface TaskItemProgress {
  /** Undefined if any item counts. */
  itemId?: number;
  currItemNum: number;
  needItemNum: number;
}

export const isShort = ({ currItemNum, needItemNum }: TaskItemProgress): boolean => currItemNum < needItemNum;

/** The amount of an item that was obtained for this task. The entry is created on first use. */
export function gainOf(task: TaskData, itemId: number): ItemData {
  const known = task.finishedTaskItemArr.find((gain) => gain.itemId === itemId);
  if (known) return known;
  const gain = { itemId, itemNum: 0 };
  task.finishedTaskItemArr.push(gain);
  Core.data.save();
  return gain;
}

export const gainedAll = (task: TaskData, pairs: readonly ItemPair[]): boolean =>
  pairs.every(([itemId, count]) => gainOf(task, itemId).itemNum >= count);

export const totalGain = (task: TaskData): number =>
  task.finishedTaskItemArr.reduce((sum, { itemNum }) => sum + itemNum, 0);

/** Most types of tasks have only this one value. */
export const firstValue = ({ Value }: TaskRow): number | undefined => (Array.isArray(Value) ? Value[0] : undefined);

/**
 * The items of the open task, and how many of each the player has. Seeds may count as the crops that they grow into.
 */
export function getTaskItemProgressArr(bCountSeeds = false): TaskItemProgress[] {
  const open = openTask();
  if (!open) return [];
  const { data, row } = open;
  const seedsOf = (itemId: number, count: (itemId: number) => number): number => {
    const seed = bCountSeeds && getSeedItemConfig(itemId);
    return seed ? count(seed.ItemId) + planted(seed.ItemId) : 0;
  };
  const rowsOf = (pairs: readonly ItemPair[], count: (itemId: number) => number): TaskItemProgress[] =>
    pairs.map(([itemId, needItemNum]) => ({
      itemId,
      currItemNum: count(itemId) + seedsOf(itemId, count),
      needItemNum,
    }));
  const ofTask = (): TaskItemProgress[] => {
    if (row.type === TASK_TYPE.getRandomItem)
      return [{ currItemNum: totalGain(data), needItemNum: firstValue(row) ?? 0 }];
    if (row.type === TASK_TYPE.getBuildRes)
      return rowsOf(row.Requirement ?? [], (itemId) => gainOf(data, itemId).itemNum);
    if (row.type !== TASK_TYPE.getItem && data.bFinishSubmitItem) return [];
    return rowsOf(row.Requirement ?? [], held);
  };
  // Tasks of type merchant list the items themselves.
  const ofOrder = row.type === TASK_TYPE.merchant ? [] : (openOrderOf(row)?.Request ?? []);
  return [...ofTask(), ...rowsOf(ofOrder, held)];
}

/** Missing gold is ignored, unless it must be earned at the street stall. */
export function isEnoughAllTaskItem(): boolean {
  const isAtStall = openTask()?.row.BuildId === BUILDING_ID.stall;
  return !getTaskItemProgressArr().some((row) => isShort(row) && (row.itemId !== Dao.goldId || isAtStall));
}

export function isTaskEnoughMoney(): { bMoney: boolean; bEnough: boolean } {
  const money = getTaskItemProgressArr().filter(({ itemId }) => itemId === Dao.goldId);
  return { bMoney: money.length > 0, bEnough: !money.some(isShort) };
}

/** Whether the open task belongs to this building, and still needs something that can be obtained there. */
export function isExistUnfinishedTaskItem(buildingId: BUILDING_ID): boolean {
  if (openTask()?.row.BuildId !== buildingId) return false;
  const isHere = ({ itemId }: TaskItemProgress) => itemId === undefined || isHadAt(itemId, buildingId);
  return getTaskItemProgressArr().some((row) => isShort(row) && isHere(row));
}

/**
 * Whether this workshop's help costs no video at the moment. Hosts often have no video to show, so what the open task
 * needs must always be available without one.
 */
export function isFreeForTask(workshop: BUILDING_ID): boolean {
  return isExistUnfinishedTaskItem(workshop);
}

function planted(seedId: number): number {
  return Core.data.get(DATA_NAME.farmDataArr).filter((plot) => plot.seedId === seedId).length;
}
