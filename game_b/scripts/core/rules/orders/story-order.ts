import { Core } from "../../core";
import type { BUILDING_ID } from "../../enums";
import { DATA_NAME } from "../../save/data-name";
import type { MerchantIndentData } from "../../save/records";
import type { IndentRow, TaskRow } from "../../tables/rows";
import { isHadAt } from "../items";

/** Adds an order of the story, unless it was added before. */
export function addMerchantIndent(indentId: number): void {
  const orders = Core.data.get(DATA_NAME.merchantIndentDataArr);
  if (orders.some((order) => order.indentId === indentId)) return;
  orders.push({ indentId, raisePriceNum: 0, bFinish: false });
  Core.data.save();
}

/** The first unfinished order. Orders that are missing in the table are skipped. */
export function getUnfinishedMerchantIndent(): MerchantIndentData | undefined {
  return openOrders()[0]?.data;
}

/** With a building: whether an unfinished order requests something that can be obtained there. */
export function isExistUnfinishedMerchantIndent(buildingId?: BUILDING_ID): boolean {
  if (buildingId === undefined) return openOrders().length > 0;
  return openOrders().some(({ row }) => row.Request.some(([itemId]) => isHadAt(itemId, buildingId)));
}

export function openOrder(): IndentRow | undefined {
  return openOrders()[0]?.row;
}

export function isOpenOrder(indentId: number): boolean {
  return openOrders().some(({ data }) => data.indentId === indentId);
}

/** The unfinished order that belongs to this task, if any. */
export function openOrderOf({ IndentId }: TaskRow): IndentRow | undefined {
  const order = openOrder();
  return order?.IndentId === IndentId ? order : undefined;
}

/** Finishing any task removes the merchant. */
export function closeMerchantIndents(): void {
  for (const order of Core.data.get(DATA_NAME.merchantIndentDataArr)) order.bFinish = true;
}

function openOrders(): { data: MerchantIndentData; row: IndentRow }[] {
  return Core.data.get(DATA_NAME.merchantIndentDataArr).flatMap((data) => {
    const row = data.bFinish ? undefined : Core.config.getMerchantIndentConfig(data.indentId);
    return row ? [{ data, row }] : [];
  });
}
