import { clock } from "#engine/time";
import { Core } from "../../core";
import { Dao } from "../../dao";
import { BUILDING_ID, CONSTANT_NAME, GAME_ID } from "../../enums";
import { LAYER } from "../../layer";
import { DATA_NAME } from "../../save/data-name";
import type { RandomIndentData } from "../../save/records";
import { CONFIG_NAME } from "../../tables/config-name";
import { UI_PATH } from "../../ui-path";
import { getUnlockBuildIdArr } from "../buildings/unlocking";
import { drawDistinct } from "../draws/weighted";
import { openTask } from "../tasks/task-records";
import { isOpenOrder } from "./story-order";

const SIZE = 5;

export function isUnlockRandomIndent(): boolean {
  return Core.data.get(DATA_NAME.bUnlockRandomIndent);
}

/** Hidden orders don't count. */
export function isExistRandomIndent(buildingId?: BUILDING_ID): boolean {
  const order = storedOrder();
  return order !== null && !order.bHide && (buildingId === undefined || order.buildingId === buildingId);
}

export function getRandomIndent(): RandomIndentData | null {
  const order = storedOrder();
  if (!order || order.bHide) return null;
  order.itemDataArr.splice(SIZE);
  return order;
}

/** Seconds between two orders. */
export function refreshRandomIndentCD(): number {
  return (Core.config.getConstantConfig(CONSTANT_NAME.IndentRandomCD) ?? 0) * 3600;
}

/** Seconds until the next order is due; 0 or less if it is. */
export function secondsToRandomIndent(): number {
  const start = Core.data.get(DATA_NAME.randomIndentCountDownStartTimestamp) ?? 0;
  const waited = (clock.wallTime - start) / 1000;
  // The device's date was set back. The time starts anew, since the merchant might otherwise stay away for years.
  if (waited < 0) Core.data.set(DATA_NAME.randomIndentCountDownStartTimestamp, { value: clock.wallTime });
  return refreshRandomIndentCD() - Math.max(0, waited);
}

/** Whether the merchant should bring a new order now. He waits while a new order would have to be hidden. */
export function isRandomIndentDue(): boolean {
  return isUnlockRandomIndent() && !isExistRandomIndent() && !isHiddenByTask() && secondsToRandomIndent() <= 0;
}

/**
 * Replaces the random order. It requests goods of the building that opened last, or the given items. An order that was
 * hidden isn't replaced: it is shown again, with the price raises that were paid for it.
 */
export function addRandomIndent(
  bOpenPage = true,
  bKeepFirstFlag = false,
  buildingId?: BUILDING_ID,
  itemIds: readonly number[] = [],
): void {
  if (storedOrder()?.bHide && itemIds.length === 0) {
    hideRandomIndent();
    return;
  }
  const order = buildingId !== undefined && itemIds.length > 0 ? { buildingId, itemIds } : drawOrder();
  if (!order) return;
  if (!bKeepFirstFlag) Core.data.set(DATA_NAME.bFirstRandomIndent, { value: false });
  const value: RandomIndentData = {
    bHide: isHiddenByTask(),
    buildingId: order.buildingId,
    raisePriceNum: 0,
    itemDataArr: order.itemIds.map((itemId) => ({ itemId, itemNum: 1 })),
  };
  Core.data.set(DATA_NAME.randomIndentData, { value });
  if (bOpenPage) Core.ui.openPage(LAYER.WINDOW_LAYER, UI_PATH.MerchantPage2);
}

/** Brings the merchant when his mini-game starts in the story. Other ids are ignored. */
export function unlockRandomIndent(gameId: GAME_ID): void {
  if (gameId !== GAME_ID.unlockRandomIndent) return;
  Core.data.set(DATA_NAME.bUnlockRandomIndent, { value: true });
  Core.data.set(DATA_NAME.randomIndentCountDownStartTimestamp, { value: clock.wallTime });
  addRandomIndent(false, true, BUILDING_ID.quarry, Dao.fristRandomIndentItemIdArr);
}

/** Hides the random order while the open task has an order of its own, and shows it again afterwards. */
export function hideRandomIndent(): void {
  const order = Core.data.get(DATA_NAME.randomIndentData);
  if (!order) return;
  order.bHide = isHiddenByTask();
  Core.data.save();
}

/** An order with goods that aren't in the tables any more can't be delivered, so it counts as missing. */
function storedOrder(): RandomIndentData | null {
  const order = Core.data.get(DATA_NAME.randomIndentData);
  return order?.itemDataArr.every(({ itemId }) => Core.config.getItem(itemId)) ? order : null;
}

function isHiddenByTask(): boolean {
  const task = openTask();
  return task !== undefined && isOpenOrder(task.row.IndentId);
}

function drawOrder(): { buildingId: BUILDING_ID; itemIds: number[] } | undefined {
  const rows = Core.config.get(CONFIG_NAME.randomIndentConfig);
  const buildingId = getUnlockBuildIdArr().find((id) => rows.some(({ BuildId }) => BuildId === id));
  if (buildingId === undefined) return;
  const goods = rows.filter(({ BuildId }) => BuildId === buildingId);
  return { buildingId, itemIds: drawDistinct(goods, SIZE).map(({ ItemId }) => ItemId) };
}
