/*
 * Plays the story forward in the game's record, step by step, until a wanted point is reached.
 * Both exports pass a condition to one loop, which checks it again after each finished task, chat
 * or dialogue. Reading lines submits and unlocks tasks, which gives the loop its next steps.
 */
import { Core, DATA_NAME, GameUtil } from "../scripts/core";

interface Line {
  TaskId: number;
  SubmitId: number | null;
  TalkSort: number;
}

/** Completes the story, without its pages and prices, until this task is open. */
export const fastForward = (taskId: number) =>
  playUntil(() => GameUtil.getUnfinishedTask()?.taskId === taskId, `task ${taskId}`, taskId);

/** Completes the story until this dialogue is the next. */
export const fastForwardToScene = (dialogueId: number) =>
  playUntil(() => openDialogue()?.dialogueId === dialogueId, `dialogue ${dialogueId}`);

/**
 * Does only the first step that is possible: an open task, then a chat, then a dialogue. If none
 * is left, it throws, since the loop would otherwise never end.
 */
function playUntil(isThere: () => boolean, aim: string, taskId?: number): void {
  GameUtil.initDialogueData();
  while (!isThere()) {
    if (!finishOpenTask() && !readChat(taskId) && !readDialogue()) throw new Error(`The story ends before ${aim}`);
  }
}

const finishOpenTask = (): boolean => GameUtil.submitTask({ bFinish: true });

/** Stops at the line that waits for this task. */
function readChat(taskId?: number): boolean {
  const chatData = GameUtil.getUnfinishedChat();
  const chat = chatData?.chatRecordArr.find(({ bFinished }) => !bFinished);
  if (!chat) return false;
  const lines = Core.config.getChatConfig(chat.chatId)!;
  const opening = lines.findIndex(({ TaskId }) => TaskId === taskId);
  const waiting = opening < 0 ? -1 : lines.findIndex(({ SubmitId }, i) => i > opening && SubmitId);
  const read = waiting < 0 ? lines : lines.slice(0, waiting);
  chat.sortArr = read.map(({ TalkSort }) => TalkSort);
  chat.bFinished = waiting < 0;
  followLines(read, false);
  if (chat.bFinished) GameUtil.unlockChatOrDialogue({ chatData });
  return true;
}

const openDialogue = () => Core.data.get(DATA_NAME.dialogueDataArr).find(({ bFinished }) => !bFinished);

function readDialogue(): boolean {
  const dialogueData = openDialogue();
  if (!dialogueData) return false;
  dialogueData.bFinished = true;
  followLines(Core.config.getDialogueConfig(dialogueData.dialogueId)!, true);
  GameUtil.unlockChatOrDialogue({ dialogueData });
  return true;
}

function followLines(lines: readonly Line[], bFromDialogue: boolean): void {
  // A line's submit comes before its unlock, so the old task is finished before the new one opens.
  for (const { TaskId, SubmitId } of lines) {
    if (SubmitId) finishOpenTask();
    if (TaskId) GameUtil.unlockTask(TaskId, { bFromDialogue });
  }
}
