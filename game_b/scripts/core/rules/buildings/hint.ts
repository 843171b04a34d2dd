import { COMMAND_TYPE, MESSAGE_TYPE } from "../../commands";
import { Core } from "../../core";
import { BUILDING_HINT_TYPE, BUILDING_ID, TASK_TYPE } from "../../enums";
import { buildingOfDialogue, waitingDialogue } from "../story/story-records";
import { isEnoughAllTaskItem } from "../tasks/progress";
import { openTask } from "../tasks/task-records";

/**
 * Sends a message with the building where the story continues. A waiting dialogue has priority over the task. It tells
 * open pages of changes; a page that opens asks `nextBuilding`, which also considers the district.
 */
export function isShowBuildHint(): void {
  const dialogue = waitingDialogue();
  const stage = dialogue && buildingOfDialogue(dialogue.dialogueId);
  Core.mc.sendCustomMessage(MESSAGE_TYPE.ui, COMMAND_TYPE.refreshBuildingHint, {
    buildingId: dialogue ? stage : buildingOfTask(),
    buildingHintType: stage ? BUILDING_HINT_TYPE.dialogue : BUILDING_HINT_TYPE.task,
  });
}

/** When the player has everything that the task needs, this is the home. */
function buildingOfTask(): BUILDING_ID | undefined {
  const row = openTask()?.row;
  if (!row) return;
  return row.type !== TASK_TYPE.goSomeBuild && isEnoughAllTaskItem() ? BUILDING_ID.house : row.BuildId;
}
