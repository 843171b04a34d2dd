import { GameUtil } from "../../core";

/** She has left the bed, and sits in the room. */
export const isHeroineHealed = () => GameUtil.isFinishTask(10004) && GameUtil.isFinishDialogue(10003);
