import { type BUILDING_ID, TASK_TYPE } from "../../enums";
import type { ItemPair } from "../../tables/rows";
import { openOrder, openOrderOf } from "../orders/story-order";
import { getTaskItemProgressArr, isShort } from "../tasks/progress";
import { openTask } from "../tasks/task-records";

/** An item that the story asks for. */
export interface Need {
  itemId: number;
  /** The item is drawn once in this number of paid draws; 0 means in each. Undefined if the list doesn't specify it. */
  pace?: number;
  /** Whether the player doesn't have enough of it yet. */
  isShort: boolean;
}

/** The items of the open task, whatever its building. */
export function needsOfTask(bCountSeeds = false): Need[] {
  const task = openTask();
  return task ? needs(task.row.Requirement, task.row.AD_Num, bCountSeeds) : [];
}

/**
 * The items of the open task, if it belongs to this building. Otherwise those of the open order, unless the task is of
 * type merchant.
 */
export function needsAt(buildingId: BUILDING_ID, bCountSeeds = false): Need[] {
  const task = openTask();
  if (!task || task.row.BuildId === buildingId) return needsOfTask(bCountSeeds);
  const order = task.row.type === TASK_TYPE.merchant ? undefined : openOrder();
  return order ? needs(order.Request, order.AD_Num, bCountSeeds) : [];
}

/** The items of the task's order; if it has none, those of the task. */
export function needsOfOrderFirst(): Need[] {
  const task = openTask();
  const order = task && openOrderOf(task.row);
  return order ? needs(order.Request, order.AD_Num) : needsOfTask();
}

function needs(pairs: ItemPair[] | null, paces: number[] | null, bCountSeeds = false): Need[] {
  const short = new Set(
    getTaskItemProgressArr(bCountSeeds)
      .filter(isShort)
      .map(({ itemId }) => itemId),
  );
  return (pairs ?? []).map(([itemId], index) => ({ itemId, pace: paces?.[index], isShort: short.has(itemId) }));
}
