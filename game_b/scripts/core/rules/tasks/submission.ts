import type { Node } from "#engine/node";
import { Core } from "../../core";
import { type GAME_ID, TASK_TYPE } from "../../enums";
import { DATA_NAME } from "../../save/data-name";
import type { TaskData } from "../../save/records";
import type { ItemPair } from "../../tables/rows";
import { held, holdsAll, nameOf } from "../items";
import { firstValue, gainedAll, gainOf, totalGain } from "./progress";
import type { OpenTask } from "./task-records";

/** The event that may have completed the task. */
export interface SubmitOptions {
  /** If the task isn't completed, show a message with the missing items. */
  bShowHint?: boolean;
  /** Finish the task in any case. */
  bFinish?: boolean;
  /** The mini-game that was completed. */
  gameId?: GAME_ID;
  /** The player has reached the task's building. */
  bGoSameBuildTask?: boolean;
  /** The button that was pressed, which is then removed. */
  submitTaskNd?: Node;
  /** Called when the items were taken, before the task is finished. */
  submitSuccCb?: () => void;
}

/** Whether the task is completed, according to its type. Takes the items that must be handed over. */
export function isDone({ data, row }: OpenTask, options: SubmitOptions): boolean {
  const requirement = row.Requirement ?? [];
  switch (row.type) {
    case TASK_TYPE.game:
    case TASK_TYPE.clickBuild:
      return true;
    case TASK_TYPE.clickBuild2:
      Core.dialog.openToast(`请先获得${requirement.map(([itemId, count]) => `  ${nameOf(itemId)}x${count}`).join("")}`);
      return true;
    case TASK_TYPE.submitItem:
      // Only the chat that asks for the items passes a callback. Without its reply, the chat couldn't continue.
      return options.submitSuccCb !== undefined && handOver(data, requirement, options.submitSuccCb);
    case TASK_TYPE.giveHxlItem:
    case TASK_TYPE.subItem:
    case TASK_TYPE.merchant:
      if (options.submitTaskNd) options.submitTaskNd.active = false;
      return handOver(data, requirement, options.submitSuccCb);
    case TASK_TYPE.getBuildRes:
      return gainedAll(data, requirement);
    case TASK_TYPE.getItem:
      return requirement.length > 0 && holdsAll(requirement);
    case TASK_TYPE.getRandomItem:
      return totalGain(data) >= (firstValue(row) ?? 0);
    case TASK_TYPE.goSomeBuild:
      return options.bGoSameBuildTask ?? false;
    case TASK_TYPE.buyHouseProperty: {
      const owned = Core.data.get(DATA_NAME.housePropertyIdArr);
      return Array.isArray(row.Value) && row.Value.every((estateId) => owned.includes(estateId));
    }
    default:
      return false;
  }
}

/** If items are missing, shows a message with the needed and present amounts. */
export function hintAtItems({ data, row }: OpenTask): void {
  const { submitItem, giveHxlItem, subItem, merchant, getBuildRes, getItem } = TASK_TYPE;
  if (![submitItem, giveHxlItem, subItem, merchant, getBuildRes, getItem].includes(row.type)) return;
  const count = (itemId: number) => (row.type === getBuildRes ? gainOf(data, itemId).itemNum : held(itemId));
  const entries = (row.Requirement ?? []).map(
    ([itemId, need]) => `[${nameOf(itemId)}(${Math.floor(count(itemId))}/${need})]`,
  );
  Core.dialog.openToast(`任务提示:${entries.join("")}`);
}

/** Takes either all items or none. */
function handOver(task: TaskData, goods: readonly ItemPair[], succCb?: () => void): boolean {
  if (task.bFinishSubmitItem) return true;
  if (goods.length === 0 || !holdsAll(summed(goods))) return false;
  for (const [itemId, itemNum] of goods) Core.data.subItem(itemId, { itemNum });
  task.bFinishSubmitItem = true;
  Core.data.save();
  succCb?.();
  return true;
}

/** Adds up the amounts, since an item may be listed twice. */
function summed(goods: readonly ItemPair[]): ItemPair[] {
  const sums = new Map<number, number>();
  for (const [itemId, count] of goods) sums.set(itemId, (sums.get(itemId) ?? 0) + count);
  return [...sums];
}
