import { Core } from "../../core";
import { DATA_NAME } from "../../save/data-name";
import { CONFIG_NAME } from "../../tables/config-name";
import { addMerchantIndent } from "../orders/story-order";
import { unlockTask } from "../tasks/task-flow";
import { createTaskData, isFinishTask, openTask } from "../tasks/task-records";
import { addChat, createDialogueData, isBusy, recordId, unlockChatOrDialogue } from "./next-script";
import { latestStoryId, unfinishedChats, waitingDialogue } from "./story-records";

/**
 * Call it at each start. Something must always be open: a task, a chat or a dialogue. If it is missing in the save record,
 * because that was damaged and had to be repaired, it is opened again. Nothing is opened in a new game.
 */
export function resumeStory(): void {
  if (Core.data.wasLost(DATA_NAME.taskDataArr)) restoreFinishedTasks();
  if (Core.data.wasLost(DATA_NAME.dialogueDataArr)) restoreFinishedDialogues();
  const scripts = recordedScripts();
  for (const id of scripts) recordId(id);
  const latest = latestStoryId();
  if (latest === undefined) return;

  if (!scripts.includes(latest) && (!isBusy() || isAwaitedBy(latest))) {
    addChat(latest);
    createDialogueData(latest);
  }
  const taskId = openTask() ? undefined : startedTasks(latest).find((id) => !isFinishTask(id));
  if (taskId) unlockTask(taskId);
  const indentId = openTask()?.row.IndentId;
  if (indentId) addMerchantIndent(indentId);
  unlockChatOrDialogue();
}

/** All tasks before the last finished one are finished too. */
function restoreFinishedTasks(): void {
  const last = Core.config.getTaskConfig(Core.data.get(DATA_NAME.lastTaskId) ?? 0);
  for (const { TaskId, Index } of Core.config.get(CONFIG_NAME.taskConfig))
    if (last && Index <= last.Index) createTaskData(TaskId, { bFinished: true });
}

/** Only the latest one can be unfinished. */
function restoreFinishedDialogues(): void {
  const dialogues = Core.data.get(DATA_NAME.dialogueDataArr);
  const isLost = (id: number) =>
    id !== latestStoryId() && Core.config.getDialogueConfig(id) && !dialogues.some((data) => data.dialogueId === id);
  const lost = Core.data.get(DATA_NAME.chatOrDialogueIdArr).filter(isLost);
  dialogues.unshift(...lost.map((dialogueId) => ({ dialogueId, bFinished: true })));
}

function recordedScripts(): number[] {
  const chats = Core.data.get(DATA_NAME.chatDataArr).flatMap(({ chatRecordArr }) => chatRecordArr);
  const dialogues = Core.data.get(DATA_NAME.dialogueDataArr);
  return [...chats.map(({ chatId }) => chatId), ...dialogues.map(({ dialogueId }) => dialogueId)];
}

/** Whether this chat receives the items of the open task. */
function isAwaitedBy(chatId: number): boolean {
  return (Core.config.getChatConfig(chatId) ?? []).some(
    ({ SubmitId }) => SubmitId && SubmitId === openTask()?.data.taskId,
  );
}

/** The tasks that the lines of this chat or dialogue have started, directly or through other tasks. */
function startedTasks(scriptId: number): number[] {
  const chat = unfinishedChats().find(({ chatId }) => chatId === scriptId);
  const lines = Core.config.getChatConfig(scriptId) ?? Core.config.getDialogueConfig(scriptId) ?? [];
  const said = chat ? lines.filter(({ TalkSort }) => chat.sortArr.includes(TalkSort)) : waitingDialogue() ? [] : lines;
  return said.flatMap(({ TaskId }) => withSuccessors(TaskId));
}

function withSuccessors(taskId?: number): number[] {
  return taskId ? [taskId, ...withSuccessors(Core.config.getTaskConfig(taskId)?.Successor)] : [];
}
