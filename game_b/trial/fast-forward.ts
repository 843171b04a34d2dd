import { Core, DATA_NAME, GameUtil } from "../scripts/core";

interface Line {
  TaskId: number;
  SubmitId: number | null;
  TalkSort: number;
}

/** Plays the story, without its pages and prices, until this task is open. */
export function fastForward(taskId: number): void {
  GameUtil.initDialogueData();
  while (GameUtil.getUnfinishedTask()?.taskId !== taskId) {
    if (!finishOpenTask() && !readChat() && !readDialogue()) throw new Error(`The story ends before task ${taskId}`);
  }
}

const finishOpenTask = (): boolean => GameUtil.submitTask({ bFinish: true });

function readChat(): boolean {
  const chatData = GameUtil.getUnfinishedChat();
  const chat = chatData?.chatRecordArr.find(({ bFinished }) => !bFinished);
  if (!chat) return false;
  const lines = Core.config.getChatConfig(chat.chatId)!;
  chat.sortArr = lines.map(({ TalkSort }) => TalkSort);
  chat.bFinished = true;
  followLines(lines, false);
  GameUtil.unlockChatOrDialogue({ chatData });
  return true;
}

function readDialogue(): boolean {
  const dialogueData = Core.data.get(DATA_NAME.dialogueDataArr).find(({ bFinished }) => !bFinished);
  if (!dialogueData) return false;
  dialogueData.bFinished = true;
  followLines(Core.config.getDialogueConfig(dialogueData.dialogueId)!, true);
  GameUtil.unlockChatOrDialogue({ dialogueData });
  return true;
}

function followLines(lines: readonly Line[], bFromDialogue: boolean): void {
  for (const { TaskId, SubmitId } of lines) {
    if (SubmitId) finishOpenTask();
    if (TaskId) GameUtil.unlockTask(TaskId, { bFromDialogue });
  }
}
