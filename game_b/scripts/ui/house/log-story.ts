import { Core, DATA_NAME, GameUtil } from "../../core";

// For the log alone, not for the screen: @unseen

/** Logs the current position in the story. */
export function logStory(): void {
  console.warn("当前任务", GameUtil.getUnfinishedTask());
  const newest = GameUtil.latestStoryId();
  const chats = Core.data.get(DATA_NAME.chatDataArr);
  const chat = chats.find(({ chatRecordArr }) => chatRecordArr.some(({ chatId }) => chatId === newest));
  if (chat) console.warn("最后聊天", chat);
  const dialogue = Core.data.get(DATA_NAME.dialogueDataArr).find(({ dialogueId }) => dialogueId === newest);
  if (dialogue) console.warn("最后对白", dialogue);
}
