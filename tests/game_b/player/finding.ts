import { Core } from "../../../game_b/scripts/core/core";
import { Dao } from "../../../game_b/scripts/core/dao";
import { BUILDING_ID, CONSTANT_NAME } from "../../../game_b/scripts/core/enums";
import * as GameUtil from "../../../game_b/scripts/core/game-util";
import { isTriggerProb } from "../../../game_b/scripts/core/util/draws";

interface Find {
  table: "Cairn" | "WishTree" | "Farm" | "Fish" | "Hunt" | "Pub";
  /** The fraction of attempts that yield something. */
  share: number;
  draw: () => { ItemId: number }[];
}

const CATCH_CHANCE = 0.85;
const ONE_ROPE = { ropes: 1, bIronChain: false, peopleNum: 0 } as const;

/** Places where items can be found for free. */
export const FINDS = new Map<BUILDING_ID, Find>([
  [BUILDING_ID.quarry, { table: "Cairn", share: 1, draw: dig }],
  [BUILDING_ID.wish, { table: "WishTree", share: 1, draw: () => GameUtil.drawWishes(0) }],
  [BUILDING_ID.farm, { table: "Farm", share: 3 / 16, draw: () => GameUtil.drawSeeds(1) }],
  [BUILDING_ID.fishery, { table: "Fish", share: CATCH_CHANCE, draw: fish }],
  [BUILDING_ID.hunt, { table: "Hunt", share: 5 / 6, draw: () => GameUtil.drawHuntCatch(ONE_ROPE) }],
  [BUILDING_ID.pub, { table: "Pub", share: 0.15, draw: throwDice }],
]);

/** The average value of an attempt in gold. */
export function worthOfTry({ table, share }: Find): number {
  const rows = Core.config.get(table).filter(({ TaskId }) => !TaskId);
  const weight = rows.reduce((sum, { Weight }) => sum + Weight, 0);
  return (share * rows.reduce((sum, row) => sum + row.Weight * Core.config.getItem(row.ItemId)!.Cost, 0)) / weight;
}

/** At the end of the tutorial, the player gets five items for free. */
function dig(): { ItemId: number }[] {
  const task = GameUtil.getUnfinishedTask();
  const isFree = task?.taskId === Dao.quarryGuideTaskId && task.finishedTaskItemArr.some(({ itemNum }) => itemNum > 0);
  if (isFree) GameUtil.addTaskItemAdNum();
  return GameUtil.drawQuarryFinds(isFree ? 1 : 0);
}

function fish(): { ItemId: number }[] {
  return isTriggerProb(CATCH_CHANCE) ? GameUtil.drawFish(0) : [];
}

/** The player wins more often while the story needs the prizes. */
function throwDice(): { ItemId: number }[] {
  const task = GameUtil.getUnfinishedTask();
  const isNeeded = task?.taskId === Dao.pubTaskId;
  const hasOne = task?.finishedTaskItemArr.some(({ itemNum }) => itemNum > 0);
  const odds = isNeeded ? (hasOne ? 45 : 100) : Core.config.getConstantConfig(CONSTANT_NAME.PubRoleOdds);
  return isTriggerProb(odds) ? GameUtil.drawPrize(true).slice(0, 1) : [];
}
