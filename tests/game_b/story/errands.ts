import { Dao } from "../../../game_b/scripts/core/dao";
import { BUILDING_ID, GAME_ID, ITEM_ID, ITEM_TYPE, TASK_TYPE } from "../../../game_b/scripts/core/enums";
import { DATA_NAME } from "../../../game_b/scripts/core/save/data-name";
import type { TaskRow } from "../../../game_b/scripts/core/tables/rows";
import { game } from "./game";
import { earn, gold, goldToPay } from "./money";
import { PAGE_OF } from "./ways";

/** The next thing that the player intends to do. */
export interface Errand {
  /** The page on which it can be done. */
  page: string;
  /** The item to find, buy, grow or carve there. */
  itemId?: number;
  count?: number;
  /** The home to buy. */
  estateId?: number;
  /** Its only purpose is to earn gold. */
  isWork?: boolean;
}

/** Bargaining may raise the price of a stone by this factor. */
export const HAGGLED = 1.5;

const at = (buildingId: number, itemId?: number, count?: number): Errand => ({
  page: PAGE_OF[buildingId as BUILDING_ID],
  itemId,
  count,
});

export const openTask = (): TaskRow | undefined =>
  game.core.config.getTaskConfig(game.rules.getUnfinishedTask()?.taskId);

/** Returns undefined at the end of the story. */
export function nextErrand(): Errand | undefined {
  const { core, rules } = game;
  const dialogue = core.data.get(DATA_NAME.dialogueDataArr).find(({ bFinished }) => !bFinished);
  if (dialogue) return at(rules.buildingOfDialogue(dialogue.dialogueId));
  if (rules.isExistPhoneRedDot()) return { page: "ChatListPage" };
  const task = openTask();
  if (!task) return;
  const isToBring = task.type !== TASK_TYPE.buyBuild && task.type !== TASK_TYPE.clickBuild2;
  const missing = rules.getTaskItemProgressArr().find((item) => item.currItemNum < item.needItemNum);
  if (isToBring && missing) return obtain(task, missing.itemId, missing.needItemNum - missing.currItemNum);
  return finish(task);
}

function finish(task: TaskRow): Errand {
  const { BuildId, GameId, type, Value } = task;
  const [value = 0] = Array.isArray(Value) ? Value : [];
  if (type === TASK_TYPE.merchant) return { page: "MerchantPage" };
  if (type === TASK_TYPE.giveHxlItem) return { page: game.rules.isShowRefuge() ? "RefugePage" : "HousePage" };
  if (type === TASK_TYPE.buyBuild) return buyBuilding(task);
  if (type === TASK_TYPE.buyHouseProperty) return buyHome(value);
  if (GameId === GAME_ID.beg) return giveAlms(value);
  if (GameId === GAME_ID.repairHouse) return at(BUILDING_ID.house);
  if (GameId === GAME_ID.goRefuge) return at(BUILDING_ID.refuge);
  if (GameId === GAME_ID.goDownstairs) return at(BUILDING_ID.downstairs);
  if (GameId === GAME_ID.jadePlot) return { page: "JadePlotPage" };
  if (GameId === GAME_ID.auctionPlot) return { page: "AuctionPlotPage" };
  return at(BuildId);
}

function obtain(task: TaskRow, itemId: number | undefined, count: number): Errand {
  const item = game.core.config.getItem(itemId);
  if (!itemId || !item) return at(task.BuildId);
  if (itemId === Dao.goldId) return earn(gold() + count);
  if (itemId === ITEM_ID.board) return at(BUILDING_ID.mountain);
  if (item.BuildId === BUILDING_ID.jadeSlicing) return cut(itemId);
  if (item.BuildId === BUILDING_ID.jadeSculpture) return at(item.BuildId, itemId, count);
  const price = item.BuildId === BUILDING_ID.jade ? item.Cost * HAGGLED : item.Cost * count;
  const isForSale = item.BuildId === BUILDING_ID.shop || item.BuildId === BUILDING_ID.jade;
  return (isForSale && goldToPay(price)) || at(item.BuildId, itemId, count);
}

/** While a task needs a cut jade, every stone contains it. */
function cut(itemId: number): Errand {
  const stone = game.core.data
    .get(DATA_NAME.bagData)
    .find((held) => held.itemNum > 0 && game.core.config.getItem(held.itemId)?.Type === ITEM_TYPE.jade);
  return stone ? at(BUILDING_ID.jadeSlicing, itemId) : goldToPay(300_000) || at(BUILDING_ID.jade);
}

function buyHome(estateId: number): Errand {
  const { Cost } = game.core.config.get("Estate").find((home) => home.EstateId === estateId)!;
  return goldToPay(Cost) || { page: "HousePropertyPage", estateId };
}

function giveAlms(role: number): Errand {
  const { Cost } = game.core.config.get("Pauper").find(({ Id }) => Id === role)!;
  return goldToPay(Cost) || { page: "BegPage" };
}

/** Does the merchant's order first, since it pays for a part of the price. */
function buyBuilding({ Requirement, BuildId, IndentId }: TaskRow): Errand {
  const order = game.rules.getUnfinishedMerchantIndent() && game.core.config.getMerchantIndentConfig(IndentId);
  if (order?.AD_Num.every((pace) => pace === 0)) {
    const missing = order.Request.find(([itemId, count]) => game.core.data.getItem(itemId).itemNum < count);
    if (!missing) return { page: "MerchantPage" };
    const [itemId, count] = missing;
    return at(game.core.config.getItem(itemId)!.BuildId, itemId, count);
  }
  return goldToPay(Requirement![0][1]) || { page: `Contract ${BuildId}` };
}
