import { Core } from "../../../game_b/scripts/core/core";
import { Dao } from "../../../game_b/scripts/core/dao";
import * as GameUtil from "../../../game_b/scripts/core/game-util";
import type { ChatData, DialogueData } from "../../../game_b/scripts/core/save/records";
import type { ChatRow } from "../../../game_b/scripts/core/tables/rows";
import { type Hands, Stuck } from "./hands";

const LINE_SECONDS = 2.5;

/**
 * Reads until the chat ends or needs something that the player doesn't have. Returns false if no line could be read.
 */
export function readChat(thread: ChatData, hands: Hands): boolean {
  const chat = thread.chatRecordArr.at(-1)!;
  const lines = Core.config.getChatConfig(chat.chatId)!.filter(({ TalkSort }) => !chat.sortArr.includes(TalkSort));
  const record = ({ TalkSort, ValueResult }: ChatRow) => {
    chat.sortArr.push(TalkSort);
    chat.bFinished = ValueResult === 1;
  };
  for (const [at, line] of lines.entries()) {
    const isReply = line.TalkNpc === Dao.selfNpcId;
    if (isReply && line.TaskId) GameUtil.unlockTask(line.TaskId, { bFromChatOption: true });
    if (!line.SubmitId) record(line);
    else if (!handOver(line.SubmitId, () => record(line))) return at > 0;
    showLine(line, thread);
    hands.pass(LINE_SECONDS);
  }
  return true;
}

export function watchDialogue(dialogue: DialogueData, hands: Hands): void {
  const lines = Core.config.getDialogueConfig(dialogue.dialogueId)!;
  hands.goTo(lines[0].BuildId);
  for (const { Rewards, Cost, GameId, TaskId } of lines) {
    for (const [itemId, itemNum] of Rewards ?? []) Core.data.addItem(itemId, { itemNum });
    if (Cost?.every(([itemId, count]) => hands.held(itemId) >= count)) hands.give(Cost);
    if (GameId) GameUtil.unlockRandomIndent(GameId);
    if (TaskId) GameUtil.unlockTask(TaskId, { bFromDialogue: true });
    hands.pass(LINE_SECONDS);
  }
  dialogue.bFinished = true;
  GameUtil.unlockChatOrDialogue({ dialogueData: dialogue });
}

/** If the task was already finished, only the reply is missing. */
function handOver(taskId: number, submitSuccCb: () => void): boolean {
  if (GameUtil.isFinishTask(taskId)) {
    submitSuccCb();
    return true;
  }
  if (GameUtil.getUnfinishedTask()?.taskId !== taskId) throw new Stuck(`a chat wants the goods of task ${taskId}`);
  return GameUtil.submitTask({ submitSuccCb });
}

/** Applies the effects that a line has when it appears. */
function showLine({ TaskId, GameId, ItemId, TalkSort }: ChatRow, chatData: ChatData): void {
  if (TaskId) GameUtil.unlockTask(TaskId);
  if (GameId) GameUtil.unlockRandomIndent(GameId);
  const { awardArr } = chatData.chatRecordArr.at(-1)!;
  GameUtil.unlockChatOrDialogue({ chatData });
  // Gold is sent as a red packet, which requires a video.
  if (!ItemId || ItemId[0][0] === Dao.goldId) return;
  awardArr[TalkSort] = 1;
  for (const [itemId, itemNum] of ItemId) Core.data.addItem(itemId, { itemNum });
}
