import {
  COIN_TYPE,
  COMMAND_TYPE,
  Core,
  Dao,
  type DialogueData,
  type DialogueRow,
  GameUtil,
  MESSAGE_TYPE,
} from "../../core";

const FLIGHT_SECONDS = 0.8;
/** Gold that is worth a celebration. */
const FORTUNE = 1_000_000;

/**
 * Applies the effects of a line: gives and takes items, and starts tasks and mini-games. If the dialogue was
 * interrupted and repeated, items aren't given or taken again.
 */
export function applyLine({ TalkSort, Rewards, Cost, GameId, TaskId }: DialogueRow, dialogue: DialogueData): void {
  if (TalkSort > (dialogue.appliedSort ?? 0)) {
    // Set this first, since adding items saves the record.
    dialogue.appliedSort = TalkSort;
    for (const [itemId, itemNum] of Rewards ?? []) {
      Core.data.addItem(itemId, { itemNum, flyTime: FLIGHT_SECONDS });
      if (itemId === Dao.goldId && itemNum >= FORTUNE) GameUtil.celebrate();
    }
    pay(Cost ?? []);
  }
  release({ GameId, TaskId });
}

export function release({ GameId, TaskId }: Pick<DialogueRow, "GameId" | "TaskId">): void {
  if (GameId) Core.mc.sendCustomMessage(MESSAGE_TYPE.ui, COMMAND_TYPE.releaseGameplay, { gameId: GameId });
  if (TaskId) GameUtil.unlockTask(TaskId, { bFromDialogue: true });
}

/** After this the next script may start. */
export function finishDialogue(dialogueData: DialogueData): void {
  dialogueData.bFinished = true;
  Core.data.save();
  GameUtil.unlockChatOrDialogue({ dialogueData });
}

/** Takes all items or none. */
function pay(cost: NonNullable<DialogueRow["Cost"]>): void {
  if (cost.some(([itemId, itemNum]) => Core.data.getItem(itemId).itemNum < itemNum)) return;
  for (const [itemId, itemNum] of cost) {
    Core.data.subItem(itemId, { itemNum });
    if (itemId === Dao.goldId)
      Core.mc.sendCustomMessage(MESSAGE_TYPE.ui, COMMAND_TYPE.coinFlyToOther, { coinType: COIN_TYPE.gold });
  }
}
