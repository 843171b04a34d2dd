import { Core } from "../../core";
import type { ChatRow, DialogueRow, Sky } from "../../tables/rows";
import { isUnlockTask } from "../tasks/task-records";
import { latestStoryId, unfinishedChats, waitingDialogue } from "./story-records";

/** The weather, as the last line of the story that mentions a change has left it. */
export function currentSky(): Sky {
  for (let id = latestStoryId() ?? 0; ; id--) {
    const lines = Core.config.getChatConfig(id) ?? Core.config.getDialogueConfig(id);
    if (!lines) return "clear";
    const sky = (lines as (ChatRow | DialogueRow)[]).findLast((line) => line.Sky && isSaid(id, line))?.Sky;
    if (sky) return sky;
  }
}

/** The record doesn't contain how far a dialogue has come, except for the task that a line has opened. */
function isSaid(scriptId: number, { TalkSort, TaskId }: ChatRow | DialogueRow): boolean {
  const chat = unfinishedChats().find(({ chatId }) => chatId === scriptId);
  if (chat) return chat.sortArr.includes(TalkSort);
  return waitingDialogue()?.dialogueId !== scriptId || TalkSort === 1 || isUnlockTask(TaskId);
}
