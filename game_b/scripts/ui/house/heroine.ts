import { Core, GameUtil } from "../../core";

const HEROINE = 2001;

/** She has left the bed, and sits in the room. */
export const isHeroineHealed = () => GameUtil.isFinishTask(10004) && GameUtil.isFinishDialogue(10003);

/** The dialogue that starts shows her in front of the room, so the room must not show her too. */
export function isHeroineSpeaking(): boolean {
  const dialogue = GameUtil.waitingDialogue();
  const rows = dialogue && Core.config.getDialogueConfig(dialogue.dialogueId);
  return rows?.some(({ TalkNpc }) => TalkNpc === HEROINE) ?? false;
}

/** The medicine has been bought, and she is to have it. */
export const isMedicineDue = () => GameUtil.getUnfinishedTask()?.taskId === 10004 && GameUtil.isEnoughAllTaskItem();
