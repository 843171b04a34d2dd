import { Core } from "../../core";
import { Dao } from "../../dao";
import { type BUILDING_ID, GAME_ID } from "../../enums";
import { LAYER } from "../../layer";
import { DATA_NAME } from "../../save/data-name";
import { CONFIG_NAME } from "../../tables/config-name";
import type { BuildRow } from "../../tables/rows";
import { UI_PATH } from "../../ui-path";
import { firstValue } from "../tasks/progress";
import { isFinishTask, isUnlockTask, openTask } from "../tasks/task-records";

/** Returned by `unlockBuildNeedTaskNum` for buildings that no task opens. */
const FAR = 99;

/** Opens a message, or the contract to buy the building, if the building is closed. Returns whether it is open. */
export function isUnlockBuild(buildingId: BUILDING_ID, bShowToast = true, bOpenContract = false): boolean {
  if (isOpen(buildingId)) return true;
  const isForSale = isSold(buildingId);
  if (isForSale && bOpenContract) Core.ui.openPage(LAYER.DIALOG_LAYER, UI_PATH.ContractPage);
  if (Dao.bTest) return true;
  if (bShowToast && !isForSale) Core.dialog.openToast("暂未开放");
  return false;
}

/** Number of tasks until the building opens. */
export function unlockBuildNeedTaskNum(buildingId: BUILDING_ID): number {
  const unlock = Core.config.getBuildingConfig(buildingId)?.Unlock;
  if (!unlock) return FAR;
  const last = Core.data.get(DATA_NAME.lastTaskId);
  const [first] = Core.config.get(CONFIG_NAME.taskConfig);
  return indexOf(unlock) - (last === null ? first.Index : indexOf(last));
}

/** All open buildings: the latest first, those that no task opens last. */
export function getUnlockBuildIdArr(): BUILDING_ID[] {
  const open = Core.config.get(CONFIG_NAME.buildingConfig).filter(({ BuildId }) => isUnlockBuild(BuildId, false));
  const place = ({ Unlock }: BuildRow) => (Unlock ? indexOf(Unlock) : 0);
  return open.sort((a, b) => place(b) - place(a)).map(({ BuildId }) => BuildId);
}

function isOpen(buildingId: BUILDING_ID): boolean {
  if (Core.data.get(DATA_NAME.gmData).bUnlockAllBuild) return true;
  const row = Core.config.getBuildingConfig(buildingId);
  if (row?.Unlock) return isFinishTask(row.Unlock) || unlockBuildNeedTaskNum(buildingId) <= 0;
  return !row?.Unlock2 || isUnlockTask(row.Unlock2);
}

/** Whether the open task is to buy this building. */
function isSold(buildingId: BUILDING_ID): boolean {
  const row = openTask()?.row;
  return row?.GameId === GAME_ID.buyBuild && firstValue(row) === buildingId;
}

const indexOf = (taskId: number): number => Core.config.getTaskConfig(taskId)?.Index ?? 0;
