import { Core } from "../../core";
import { BUILDING_ID, ITEM_TYPE } from "../../enums";
import { DATA_NAME } from "../../save/data-name";
import type { ItemData } from "../../save/records";
import { CONFIG_NAME } from "../../tables/config-name";
import type { AuctionRow, IdentifyPoolRow, ShopRow } from "../../tables/rows";
import { shuffle } from "../../util/draws";
import { holdsType } from "../items";
import { openOrderOf } from "../orders/story-order";
import { getTaskItemProgressArr, isEnoughAllTaskItem, isExistUnfinishedTaskItem, isShort } from "../tasks/progress";
import { isUnlockTask, openTask } from "../tasks/task-records";
import { drawMany, isForNow, lackedByOrder, pickOne, Unpaced } from "./draw";
import { needsAt, needsOfTask } from "./needs";
import { drawRow } from "./weighted";

const STONES = 3;
const SHELVES = 9;

/** Draws the next item that the auction house offers. */
export function drawAuctionItem(): AuctionRow | undefined {
  const rows = Core.config.get(CONFIG_NAME.auctionConfig).filter(isForNow);
  const ordered = pickOne(lackedByOrder(BUILDING_ID.auction));
  return drawMany(rows, 1, { needs: needsAt(BUILDING_ID.auction), unpaced: Unpaced.byWeight, ordered })[0];
}

/** For the first visit of the jade stall. The same stone may occur twice. */
export function drawFirstJades(): IdentifyPoolRow[] {
  const rows = jades().filter(isForNow);
  return Array.from({ length: STONES }, () => drawRow(rows)).filter((row) => row !== undefined);
}

/** After watching a video. The result may contain more than three. */
export function drawJades(): IdentifyPoolRow[] {
  const isTaskHere = openTask()?.row.BuildId === BUILDING_ID.jade;
  return drawMany(jades(), STONES, {
    needs: needsAt(BUILDING_ID.jade),
    unpaced: isTaskHere ? Unpaced.all : Unpaced.one,
    ordered: pickOne(lackedByOrder(BUILDING_ID.jade)),
  });
}

/**
 * Called each time the stall opens. Undefined if it keeps its stones. If the open task needs a cut jade, any stone will
 * do.
 */
export function drawFreeJades(): IdentifyPoolRow[] | undefined {
  const itemOf = new Map(jades().map(({ IdenId, ItemId }) => [IdenId, ItemId]));
  // Only these are visible, although a paid draw may have added a fourth.
  const shown = Core.data.get(DATA_NAME.jadeDataArr).slice(0, STONES);
  const offered = shown.map(({ jadeId, jadeNum }) => ({
    itemId: itemOf.get(jadeId) ?? 0,
    itemNum: jadeNum,
  }));
  const isStoneMissing = isExistUnfinishedTaskItem(BUILDING_ID.jadeSlicing) && !holdsType(ITEM_TYPE.jade);
  const isSoldOut = !offered.some(({ itemNum }) => itemNum > 0);
  if (!isRestockNeeded(offered, jades()) && !(isStoneMissing && isSoldOut)) return;
  const options = { needs: needsOfTask(), unpaced: Unpaced.all, bPaid: false };
  return drawMany(jades().filter(isForNow), STONES, options).slice(0, STONES);
}

/** After watching a video. */
export function drawGoods(count?: number): ShopRow[] {
  return stock(true, pickOne(lackedByOrder(BUILDING_ID.shop)), count);
}

/** Called each time the shop opens. Undefined if it keeps its goods. */
export function drawFreeGoods(): ShopRow[] | undefined {
  const isNeeded = isRestockNeeded(Core.data.get(DATA_NAME.shopData), goods());
  return isNeeded ? stock(false) : undefined;
}

/** Special goods are only sold while their task is open. */
function stock(bPaid: boolean, ordered?: number, count = SHELVES): ShopRow[] {
  const rows = goods().filter(({ Visible, TaskId, Unlock }) =>
    Visible === 1 ? TaskId === openTask()?.data.taskId : !Unlock || isUnlockTask(Unlock),
  );
  const drawn = drawMany(rows, count, {
    needs: needsOfTask(),
    unpaced: Unpaced.all,
    ordered,
    bPaid,
  });
  shuffle(drawn);
  return drawn;
}

/** Whether the open task or its order needs something that is sold here, but currently not on offer. */
export function isRestockNeeded(offered: readonly ItemData[], sold: readonly { ItemId: number }[]): boolean {
  const task = openTask();
  if (!task || isEnoughAllTaskItem()) return false;
  const isOffered = (id?: number) => offered.some(({ itemId, itemNum }) => itemId === id && itemNum > 0);
  if (getTaskItemProgressArr().some((row) => isShort(row) && isOffered(row.itemId))) return false;
  const named = [...(task.row.Requirement ?? []), ...(openOrderOf(task.row)?.Request ?? [])];
  return named.some(([itemId]) => sold.some(({ ItemId }) => ItemId === itemId));
}

const jades = () => Core.config.get(CONFIG_NAME.jadeConfig);
const goods = () => Core.config.get(CONFIG_NAME.shopConfig);
