import type { Skeleton } from "#engine/figures";
import { Core, GameUtil } from "../../core";

const HEROINE = 2001;

/** Whether she has recovered, and sits in the room. */
export const isHeroineHealed = () => GameUtil.isFinishTask(10004) && GameUtil.isFinishDialogue(10003);

/** While a dialogue shows her in front of the room, the room itself must not show her. */
export function isHeroineSpeaking(): boolean {
  const dialogue = GameUtil.waitingDialogue();
  const rows = dialogue && Core.config.getDialogueConfig(dialogue.dialogueId);
  return rows?.some(({ TalkNpc }) => TalkNpc === HEROINE) ?? false;
}

/** Whether the player has bought the medicine, and must give it to her. */
export const isMedicineDue = () => GameUtil.getUnfinishedTask()?.taskId === 10004 && GameUtil.isEnoughAllTaskItem();

/** She smiles once, and sits as before. */
export function beGlad(heroine: Skeleton): void {
  heroine.play("glad");
  heroine.onComplete = () => heroine.play("idle", true);
}
