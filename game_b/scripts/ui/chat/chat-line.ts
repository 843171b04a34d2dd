import {
  type ChatData,
  type ChatMainRow,
  type ChatRecord,
  type ChatRow,
  Core,
  DATA_NAME,
  type ItemPair,
} from "../../core";

/** What one row of the history is given. */
export interface ChatLine {
  chatData: ChatData;
  /** Rebuilt, not said just now. */
  bRecover: boolean;
  /** The last one of those that are rebuilt. */
  bLastRecover: boolean;
  chatConfig: ChatRow;
  chatMainConfig?: ChatMainRow;
  /** Follows a red packet: the player has received so much. */
  bSelfAccepGold?: boolean;
  selfAccepGoldNum?: number;
  /** Follows gold that the player has sent: the contact has received so much. */
  bOtherAccepGold?: boolean;
  otherAccepGoldNum?: number;
}

export const sumOf = (pairs: readonly ItemPair[]) => pairs.reduce((sum, [, count]) => sum + count, 0);

/** Whether the line's gift or red packet was taken. */
export const isTaken = (line: ChatRow): boolean => !!recordOf(line)?.awardArr?.[line.TalkSort];

/** True for whoever comes first. The caller gives what the line holds in the same tick, so both are written as one. */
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
