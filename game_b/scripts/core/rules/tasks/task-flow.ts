import { reportAnalytics } from "../../ads";
import { COMMAND_TYPE, MESSAGE_TYPE } from "../../commands";
import { Core } from "../../core";
import { TASK_TYPE } from "../../enums";
import { DATA_NAME } from "../../save/data-name";
import { isShowBuildHint } from "../buildings/hint";
import { hideRandomIndent } from "../orders/random-order";
import { addMerchantIndent, closeMerchantIndents } from "../orders/story-order";
import { unlockChatOrDialogue } from "../story/next-script";
import { addTaskFinishUi } from "../widgets/task-bars";
import { hintAtItems, isDone, type SubmitOptions } from "./submission";
import { createTaskData, type OpenTask, openTask } from "./task-records";
import { finishGuide, unlockGuide } from "./tutorial-stages";

/**
 * Opens a task. With `bFromChatOption`, its line is only offered as a reply so far. When the player has selected it, this
 * is called again, to start the tutorial.
 */
export function unlockTask(taskId: number, { bFromDialogue = false, bFromChatOption = false } = {}): void {
  const row = Core.config.getTaskConfig(taskId);
  if (!row) return;
  createTaskData(taskId, { bFromDialogue });
  Core.mc.sendCustomMessage(MESSAGE_TYPE.ui, COMMAND_TYPE.releaseTask);
  const { GameId: gameId, IndentId } = row;
  if (gameId) Core.mc.sendCustomMessage(MESSAGE_TYPE.ui, COMMAND_TYPE.releaseGameplay, { gameId });
  if (IndentId) addMerchantIndent(IndentId);
  hideRandomIndent();
  if (row.type === TASK_TYPE.buyHouseProperty && openTask()?.row === row) submitTask();
  if (bFromChatOption) return;
  unlockGuide(taskId);
  if (row.type === TASK_TYPE.getItem && openTask()?.row === row) submitTask({});
}

/** If the open task is completed, finishes it and continues the story. A mini-game only completes its own task. */
export function submitTask(options: SubmitOptions = { bShowHint: true }): boolean {
  const task = openTask();
  const { gameId, bFinish, bShowHint } = options;
  if (!task || (gameId && gameId !== task.row.GameId)) return false;
  if (isDone(task, options) || gameId || bFinish) {
    finish(task);
    return true;
  }
  if (bShowHint) hintAtItems(task);
  return false;
}

/** The next task, chat or dialogue is opened before "finishTask" is sent, so that pages find it. */
function finish({ data, row }: OpenTask): void {
  reportAnalytics("finishTask", { title: row.Index });
  data.bFinished = true;
  Core.data.set(DATA_NAME.lastTaskId, { value: data.taskId });
  addTaskFinishUi(row);
  closeMerchantIndents();
  finishGuide(data.taskId);
  Core.data.save();
  const games = Core.data.get(DATA_NAME.gameIdArr);
  if (row.GameId && !games.includes(row.GameId)) games.push(row.GameId);
  if (row.Successor) unlockTask(row.Successor, { bFromDialogue: data.bFromDialogue });
  else unlockChatOrDialogue();
  Core.mc.sendCustomMessage(MESSAGE_TYPE.ui, COMMAND_TYPE.finishTask);
  isShowBuildHint();
}
