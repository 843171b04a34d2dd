import {
  type ChatData,
  type ChatMainRow,
  type ChatRecord,
  type ChatRow,
  Core,
  DATA_NAME,
  type ItemPair,
} from "../../core";

/** The data of a row. */
export interface ChatLine {
  chatData: ChatData;
  /** The line was shown before, and isn't new. */
  bRecover: boolean;
  /** The last of the earlier lines. */
  bLastRecover: boolean;
  chatConfig: ChatRow;
  chatMainConfig?: ChatMainRow;
  /** A notice that the player has received this amount from a red packet. */
  bSelfAccepGold?: boolean;
  selfAccepGoldNum?: number;
  /** A notice that the contact has received this amount from the player. */
  bOtherAccepGold?: boolean;
  otherAccepGoldNum?: number;
}

export const sumOf = (pairs: readonly ItemPair[]) => pairs.reduce((sum, [, count]) => sum + count, 0);

/** Whether the line's gift or money was already taken. */
export const isTaken = (line: ChatRow): boolean => !!recordOf(line)?.awardArr?.[line.TalkSort];

/**
 * Marks the gift as taken, and returns whether it wasn't before. Add the items in the same tick, so that both are saved
 * together.
 */
export function take(line: ChatRow): boolean {
  const record = recordOf(line);
  if (!record || isTaken(line)) return false;
  record.awardArr ??= [];
  record.awardArr[line.TalkSort] = 1;
  Core.data.save();
  return true;
}

const recordOf = ({ ChatId }: ChatRow): ChatRecord | undefined =>
  Core.data
    .get(DATA_NAME.chatDataArr)
    .flatMap(({ chatRecordArr }) => chatRecordArr)
    .find(({ chatId }) => chatId === ChatId);
