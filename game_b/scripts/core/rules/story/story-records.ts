import { Core } from "../../core";
import { DATA_NAME } from "../../save/data-name";
import type { ChatData, ChatRecord, DialogueData } from "../../save/records";

/** The contact with an unfinished chat. */
export function getUnfinishedChat(): ChatData | undefined {
  return Core.data.get(DATA_NAME.chatDataArr).findLast(({ chatRecordArr }) => chatRecordArr.some(isOpenChat));
}

export function unfinishedChats(): ChatRecord[] {
  return Core.data.get(DATA_NAME.chatDataArr).flatMap(({ chatRecordArr }) => chatRecordArr.filter(isOpenChat));
}

export function isExistUnfinishedChat(): boolean {
  return getUnfinishedChat() !== undefined;
}

export function isExistUnfinishedDialogue(): boolean {
  return Core.data.get(DATA_NAME.dialogueDataArr).some(isOpenDialogue);
}

export function isFinishDialogue(dialogueId: number): boolean {
  return Core.data.get(DATA_NAME.dialogueDataArr).some((data) => data.dialogueId === dialogueId && data.bFinished);
}

/** The dialogue that waits to be played. Only the last one can. */
export function waitingDialogue(): DialogueData | undefined {
  const last = Core.data.get(DATA_NAME.dialogueDataArr).at(-1);
  return last && isOpenDialogue(last) ? last : undefined;
}

export function buildingOfDialogue(dialogueId: number): number {
  return Core.config.getDialogueConfig(dialogueId)?.[0].BuildId ?? 0;
}

/** The id of the latest chat or dialogue. */
export function latestStoryId(): number | undefined {
  const ids = Core.data.get(DATA_NAME.chatOrDialogueIdArr);
  return ids.length > 0 ? Math.max(...ids) : undefined;
}

// Scripts that are missing in the tables can't be completed, and must not block the story.
const isOpenChat = ({ bFinished, chatId }: ChatRecord): boolean => !bFinished && !!Core.config.getChatConfig(chatId);
const isOpenDialogue = ({ bFinished, dialogueId }: DialogueData): boolean =>
  !bFinished && !!Core.config.getDialogueConfig(dialogueId);
