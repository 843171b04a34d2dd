import { BUILDING_ID, Core, Dao, GameUtil } from "../../../core";

/** An item that can be obtained at a building, with the needed and present amounts. */
export interface OrderRow {
  name: string;
  held: number;
  needed: number;
}

const ANY_ITEM = "任意物品";

/** The items of the open task and its order; if these need nothing from here, those of the random order. */
export function orderRows(buildingId: BUILDING_ID): OrderRow[] {
  const ofTask = rowsOfTask(buildingId);
  return ofTask.length > 0 ? ofTask : rowsOfRandomOrder(buildingId);
}

function rowsOfTask(buildingId: BUILDING_ID): OrderRow[] {
  const task = GameUtil.getUnfinishedTask();
  const isAtStall = task && Core.config.getTaskConfig(task.taskId)?.BuildId === BUILDING_ID.stall;
  return GameUtil.getTaskItemProgressArr().flatMap(({ itemId, currItemNum: held, needItemNum: needed }) => {
    if (itemId === undefined) return { name: ANY_ITEM, held, needed };
    if (itemId === Dao.goldId && !isAtStall) return [];
    return rowOf(itemId, buildingId, held, needed);
  });
}

function rowsOfRandomOrder(buildingId: BUILDING_ID): OrderRow[] {
  const goods = GameUtil.getRandomIndent()?.itemDataArr ?? [];
  return goods
    .filter(({ itemId }) => itemId !== Dao.goldId)
    .flatMap(({ itemId, itemNum }) => rowOf(itemId, buildingId, Core.data.getItem(itemId).itemNum, itemNum));
}

function rowOf(itemId: number, buildingId: BUILDING_ID, held: number, needed: number): OrderRow[] {
  const item = Core.config.getItem(itemId);
  const isHere = item && (!item.BuildId || item.BuildId === buildingId);
  return isHere ? [{ name: item.Name, held, needed }] : [];
}
