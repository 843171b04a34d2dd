import { AREA_TYPE, BUILDING_HINT_TYPE, BUILDING_ID, TASK_TYPE } from "../../enums";
import type { TaskRow } from "../../tables/rows";
import { openOrderOf } from "../orders/story-order";
import { buildingOfDialogue, waitingDialogue } from "../story/story-records";
import { isEnoughAllTaskItem } from "../tasks/progress";
import { openTask } from "../tasks/task-records";
import { isShowRefuge } from "./refuge";

/** The building where the player should go next: the data of the "refreshBuildingHint" message. */
export interface BuildingHint {
  buildingId?: BUILDING_ID;
  buildingHintType: BUILDING_HINT_TYPE;
}

/**
 * The next building for a player in this district, when a page opens. A waiting dialogue has priority over the task.
 * Later changes arrive as messages of `isShowBuildHint`.
 */
export function nextBuilding(area: AREA_TYPE): BuildingHint {
  const dialogue = waitingDialogue();
  const stage = dialogue && buildingOfDialogue(dialogue.dialogueId);
  if (stage) return { buildingId: stage, buildingHintType: BUILDING_HINT_TYPE.dialogue };
  const row = dialogue ? undefined : openTask()?.row;
  return { buildingId: (row && buildingOfTask(row, area)) || undefined, buildingHintType: BUILDING_HINT_TYPE.task };
}

function buildingOfTask(row: TaskRow, area: AREA_TYPE): BUILDING_ID | 0 | undefined {
  const hasAll = isEnoughAllTaskItem();
  const isHome = area === AREA_TYPE.house;
  switch (row.type) {
    case TASK_TYPE.getRandomItem:
    case TASK_TYPE.goSomeBuild:
    case TASK_TYPE.clickBuild:
      return row.BuildId;
    case TASK_TYPE.buyBuild:
      if (isHome) return BUILDING_ID.house;
      return hasAll ? undefined : openOrderOf(row)?.BuildId;
    case TASK_TYPE.submitItem:
      if (hasAll) return;
  }
  if (hasAll) return isShowRefuge() ? row.BuildId : BUILDING_ID.house;
  return isHome ? BUILDING_ID.house : row.BuildId;
}
