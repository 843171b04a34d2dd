import { type BUILDING_ID, TASK_TYPE } from "../../enums";
import type { ItemPair } from "../../tables/rows";
import { openOrder, openOrderOf } from "../orders/story-order";
import { getTaskItemProgressArr, isShort } from "../tasks/progress";
import { openTask } from "../tasks/task-records";

/** An item that the story asks for. */
export interface Need {
  itemId: number;
  /** It comes with every so many paid draws of the task; 0: with each. Not every list tells. */
  pace?: number;
  /** The player hasn't enough of it yet. */
  isShort: boolean;
}

/** What the open task asks for, wherever it is done. */
export function needsOfTask(bCountSeeds = false): Need[] {
  const task = openTask();
  return task ? needs(task.row.Requirement, task.row.AD_Num, bCountSeeds) : [];
}

/** What the open task asks for if it is done at this building. Otherwise its order counts, unless a merchant waits. */
export function needsAt(buildingId: BUILDING_ID, bCountSeeds = false): Need[] {
  const task = openTask();
  if (!task || task.row.BuildId === buildingId) return needsOfTask(bCountSeeds);
  const order = task.row.type === TASK_TYPE.merchant ? undefined : openOrder();
  return order ? needs(order.Request, order.AD_Num, bCountSeeds) : [];
}

/** What the task's order asks for, or else the task. */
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
