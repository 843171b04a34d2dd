import { COMMAND_TYPE, MESSAGE_TYPE } from "../../commands";
import { Core } from "../../core";
import { DATA_NAME } from "../../save/data-name";
import type { ChatData, DialogueData } from "../../save/records";
import { isExistUnfinishedTask } from "../tasks/task-records";
import { showDialogue } from "./show-dialogue";
import { isExistUnfinishedChat, isExistUnfinishedDialogue, latestStoryId } from "./story-records";

const FIRST_SCRIPT = 10000;

/** Call it at the end of a chat, dialogue or chain of tasks: continues the story, unless something is still open. */
export function unlockChatOrDialogue(after: { chatData?: ChatData; dialogueData?: DialogueData } = {}): void {
  if (isBusy()) return;
  const last = after.chatData?.chatRecordArr.at(-1)?.chatId ?? after.dialogueData?.dialogueId ?? latestStoryId();
  if (last === undefined) return;
  createChatOrDialogue(last + 1);
  showDialogue();
}

/** `callback` gets whether the id belongs to a chat or dialogue. */
export function createChatOrDialogue(id: number, callback?: (bExist: boolean) => void): void {
  const isChat = !!Core.config.getChatConfig(id);
  const isDialogue = !!Core.config.getDialogueConfig(id);
  if (isChat) createChatData(id);
  if (isDialogue) createDialogueData(id);
  callback?.(isChat || isDialogue);
}

export function initDialogueData(): void {
  createChatOrDialogue(FIRST_SCRIPT);
}

export function createChatData(chatId: number): void {
  if (!isBusy()) addChat(chatId);
}

/** Adds a chat even if something else is open. */
export function addChat(chatId: number): void {
  const [row] = Core.config.getChatConfig(chatId) ?? [];
  if (!row) return;
  const thread = threadOf(row.HumanId);
  if (!thread.chatRecordArr.some((chat) => chat.chatId === chatId)) {
    Core.audio.playSound("newChat");
    thread.chatRecordArr.push({ chatId, sortArr: [], bFinished: false, awardArr: [] });
    recordId(chatId);
    Core.mc.sendCustomMessage(MESSAGE_TYPE.ui, COMMAND_TYPE.unlockNewChat);
  }
  Core.data.save();
}

export function createDialogueData(dialogueId: number): void {
  if (!Core.config.getDialogueConfig(dialogueId) || isBusy()) return;
  const dialogues = Core.data.get(DATA_NAME.dialogueDataArr);
  if (dialogues.some((dialogue) => dialogue.dialogueId === dialogueId)) return;
  dialogues.push({ dialogueId, bFinished: false });
  recordId(dialogueId);
  Core.data.save();
}

/** Only one task, chat or dialogue can be open at a time. */
export const isBusy = (): boolean => isExistUnfinishedTask() || isExistUnfinishedChat() || isExistUnfinishedDialogue();

function threadOf(humanId: number): ChatData {
  const threads = Core.data.get(DATA_NAME.chatDataArr);
  const known = threads.find((thread) => thread.humanId === humanId);
  if (known) return known;
  const thread: ChatData = { humanId, chatRecordArr: [] };
  threads.push(thread);
  return thread;
}

export function recordId(id: number): void {
  const ids = Core.data.get(DATA_NAME.chatOrDialogueIdArr);
  if (!ids.includes(id)) ids.push(id);
}
