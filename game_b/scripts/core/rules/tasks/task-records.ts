import { Core } from "../../core";
import type { GAME_ID } from "../../enums";
import { DATA_NAME } from "../../save/data-name";
import type { TaskData } from "../../save/records";
import type { TaskRow } from "../../tables/rows";

export interface OpenTask {
  data: TaskData;
  row: TaskRow;
}

/** The first unfinished task. Tasks that are missing in the table are skipped. */
export function openTask(): OpenTask | undefined {
  for (const data of Core.data.get(DATA_NAME.taskDataArr)) {
    const row = data.bFinished ? undefined : Core.config.getTaskConfig(data.taskId);
    if (row) return { data, row };
  }
}

export function getUnfinishedTask(): TaskData | undefined {
  return openTask()?.data;
}

export function isExistUnfinishedTask(): boolean {
  return openTask() !== undefined;
}

/** Whether the task was ever opened. */
export function isUnlockTask(taskId: number): boolean {
  return recordOf(taskId) !== undefined;
}

export function isFinishTask(taskId: number): boolean {
  return recordOf(taskId)?.bFinished ?? false;
}

/** Whether the open task is this mini-game. */
export function isSomeGame(gameId: GAME_ID): boolean {
  return openTask()?.row.GameId === gameId;
}

export function isFinishedPlayingMethod(gameId: GAME_ID): boolean {
  return Core.data.get(DATA_NAME.gameIdArr).includes(gameId);
}

/** Call it before each draw for which a video was watched. */
export function addTaskItemAdNum(): void {
  const task = getUnfinishedTask();
  if (!task) return;
  task.itemAdNum++;
  Core.data.save();
}

export function createTaskData(taskId: number, { bFromDialogue = false, bFinished = false } = {}): void {
  if (isUnlockTask(taskId)) return;
  Core.data.get(DATA_NAME.taskDataArr).push({
    taskId,
    bFinished,
    bFinishSubmitItem: false,
    finishedTaskItemArr: [],
    bFromDialogue,
    itemAdNum: 0,
    bFinishShow: false,
  });
  Core.data.save();
}

function recordOf(taskId: number): TaskData | undefined {
  return Core.data.get(DATA_NAME.taskDataArr).find((task) => task.taskId === taskId);
}
