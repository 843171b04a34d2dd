import { COMMAND_TYPE, MESSAGE_TYPE } from "../../commands";
import { Core } from "../../core";
import { type BUILDING_ID, TASK_TYPE } from "../../enums";
import { getSeedItemConfig, held, holdsAll, isHadAt } from "../items";
import { getRandomIndent } from "../orders/random-order";
import { openOrder } from "../orders/story-order";
import { firstValue, gainedAll, gainOf, totalGain } from "./progress";
import { submitTask } from "./task-flow";
import { type OpenTask, openTask } from "./task-records";

/** Called whenever the player gets an item or gold. This may finish the open task. */
export function addTaskItem(itemId: number, { itemNum = 1, bGm = false } = {}): void {
  const task = openTask();
  const isAwaited = task !== undefined || getRandomIndent()?.itemDataArr.some((entry) => entry.itemId === itemId);
  if (task && (bGm || !task.row.BuildId || isHadAt(itemId, task.row.BuildId)) && completes(task, itemId, itemNum))
    submitTask();
  if (isAwaited) Core.mc.sendCustomMessage(MESSAGE_TYPE.ui, COMMAND_TYPE.refreshOrder);
}

/** Submits the open task if it was to enter this building. Called when the player does. */
export function isFinishGoSomeBuildTask(buildingId?: BUILDING_ID): void {
  const row = openTask()?.row;
  if (buildingId && row?.BuildId === buildingId && row.type === TASK_TYPE.goSomeBuild)
    submitTask({ bGoSameBuildTask: true });
}

/** Submits the open task if it was to tap this building. Called when the player does. */
export function isFinishClickBuildTask(buildingId: BUILDING_ID): void {
  const row = openTask()?.row;
  const isClicked = row?.type === TASK_TYPE.clickBuild || row?.type === TASK_TYPE.clickBuild2;
  if (isClicked && row.BuildId === buildingId) submitTask();
}

/** Whether to mark an item because the open task, its order or the random order needs it. */
export function isTaskItem(itemId: number): boolean {
  const isSeedOf = (crop: number) => getSeedItemConfig(crop)?.ItemId === itemId;
  const wanted = openTask()?.row.Requirement ?? [];
  if (wanted.some(([wantedId]) => wantedId === itemId || isSeedOf(wantedId))) return true;
  // For orders, the seed is marked instead of its crop.
  const isMarkedFor = (wantedId: number) => (getSeedItemConfig(wantedId) ? isSeedOf(wantedId) : wantedId === itemId);
  if (openOrder()?.Request.some(([wantedId]) => isMarkedFor(wantedId))) return true;
  const ordered = getRandomIndent()?.itemDataArr ?? [];
  return ordered.some((entry) => {
    const isSeed = isSeedOf(entry.itemId);
    return isMarkedFor(entry.itemId) && held(entry.itemId) + (isSeed ? held(itemId) : 0) < entry.itemNum;
  });
}

/** Counts the item, and returns whether the task now has everything. */
function completes({ data, row }: OpenTask, itemId: number, itemNum: number): boolean {
  const requirement = row.Requirement ?? [];
  if (row.type === TASK_TYPE.getItem) return requirement.length > 0 && holdsAll(requirement);
  if (row.type !== TASK_TYPE.getBuildRes && row.type !== TASK_TYPE.getRandomItem) return false;
  gainOf(data, itemId).itemNum += itemNum;
  Core.data.save();
  if (row.type === TASK_TYPE.getRandomItem) return totalGain(data) >= (firstValue(row) ?? 0);
  return requirement.length > 0 && gainedAll(data, requirement);
}
