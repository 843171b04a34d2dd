import { Core } from "../../core";
import type { BUILDING_ID } from "../../enums";
import { DATA_NAME } from "../../save/data-name";
import type { MerchantIndentData } from "../../save/records";
import type { IndentRow, TaskRow } from "../../tables/rows";
import { isHadAt } from "../items";

/** Opens an order of the story, once. */
export function addMerchantIndent(indentId: number): void {
  const orders = Core.data.get(DATA_NAME.merchantIndentDataArr);
  if (orders.some((order) => order.indentId === indentId)) return;
  orders.push({ indentId, raisePriceNum: 0, bFinish: false });
  Core.data.save();
}

/** The first open order. One that the table doesn't know is passed over. */
export function getUnfinishedMerchantIndent(): MerchantIndentData | undefined {
  return openOrders()[0]?.data;
}

/** With a building: whether an open order asks for something that can be had there. */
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

/** The open order, if this task raised it. */
export function openOrderOf({ IndentId }: TaskRow): IndentRow | undefined {
  const order = openOrder();
  return order?.IndentId === IndentId ? order : undefined;
}

/** Whatever task is finished, the merchant leaves. */
export function closeMerchantIndents(): void {
  for (const order of Core.data.get(DATA_NAME.merchantIndentDataArr)) order.bFinish = true;
}

function openOrders(): { data: MerchantIndentData; row: IndentRow }[] {
  return Core.data.get(DATA_NAME.merchantIndentDataArr).flatMap((data) => {
    const row = data.bFinish ? undefined : Core.config.getMerchantIndentConfig(data.indentId);
    return row ? [{ data, row }] : [];
  });
}
