import { Core, Dao, GameUtil, Util } from "../../core";

export const MAX_TOTAL = 36;
const MIN_TOTAL = 6;
/** Probability in percent during the task for the pub's items: in the first game, and in others. */
const TASK_ODDS = { first: 100, others: 45 };

export interface Bout {
  isWon: boolean;
  total: number;
}

/** Determines the player's total. To win, it must be higher than the host's. */
export function throwAgainst(hostTotal: number, isForMost: boolean): Bout {
  if (isForMost) return { isWon: true, total: MAX_TOTAL };
  const isWon = Util.isTriggerProb(odds() / 100);
  return { isWon, total: isWon ? Util.randomInt(hostTotal + 1, MAX_TOTAL) : Util.randomInt(MIN_TOTAL, hostTotal) };
}

function odds(): number {
  if (GameUtil.getUnfinishedTask()?.taskId !== Dao.pubTaskId) return Core.config.getConstantConfig("PubRoleOdds");
  const hasNone = GameUtil.getTaskItemProgressArr().every(({ currItemNum, needItemNum }) => currItemNum < needItemNum);
  return hasNone ? TASK_ODDS.first : TASK_ODDS.others;
}
