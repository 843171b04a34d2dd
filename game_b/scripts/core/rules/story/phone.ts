import { Core } from "../../core";
import { TASK_TYPE } from "../../enums";
import type { ChatData, ChatRecord } from "../../save/records";
import type { ChatRow } from "../../tables/rows";
import { getTaskItemProgressArr, isShort } from "../tasks/progress";
import { openTask } from "../tasks/task-records";
import { unfinishedChats } from "./story-records";

/** Whether something on the phone waits for the player. */
export function isExistPhoneRedDot(): boolean {
  return unfinishedChats().some((chat) => !waitsForTask(chat)) || isExistCanSubmitChatTask();
}

/** Whether the items of the open task can be handed over on the phone; with `chatData`, in that chat. */
export function isExistCanSubmitChatTask(chatData?: ChatData): boolean {
  const task = openTask();
  if (task?.row.type !== TASK_TYPE.submitItem || task.data.bFromDialogue) return false;
  if (chatData && nextLine(chatData)?.SubmitId !== task.data.taskId) return false;
  const progress = getTaskItemProgressArr();
  return progress.length > 0 && !progress.some(isShort);
}

/** Whether the chat has started the open task, and continues after it. */
function waitsForTask(chat: ChatRecord): boolean {
  const taskId = lineAt(chat, chat.sortArr.at(-1))?.TaskId;
  return !!taskId && taskId === openTask()?.data.taskId;
}

function nextLine({ chatRecordArr }: ChatData): ChatRow | undefined {
  const chat = chatRecordArr.at(-1);
  return chat && lineAt(chat, (chat.sortArr.at(-1) ?? 1) + 1);
}

function lineAt({ chatId }: ChatRecord, sort?: number): ChatRow | undefined {
  return Core.config.getChatConfig(chatId)?.find(({ TalkSort }) => TalkSort === sort);
}
