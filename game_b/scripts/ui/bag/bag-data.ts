import type { BAG_TYPE, ItemData, ItemRow } from "../../core";

/** For whom an item is picked: one of these, or none in the general bag. */
export interface BagContext {
  /** Of the slot, plot or consignment stall that receives it. */
  stallPosId?: number;
  farmPosId?: number;
  autionStallId?: number;
  bSlicing?: boolean;
  bSculpture?: boolean;
}

/** What the opener of a bag for one use gives it. */
export interface BagOpenData extends Pick<BagContext, "stallPosId" | "farmPosId" | "autionStallId"> {
  bagType: BAG_TYPE;
}

/** An entry of the bag itself, not a copy: who receives it may change it. */
export interface Listed {
  itemData: ItemData;
  itemConfig: ItemRow;
  /** Where fewer can be had than the entry holds. */
  itemNum?: number;
}

export type BagDetailData = Listed & BagContext;

export interface BagCellData extends BagDetailData {
  bagType?: BAG_TYPE;
  /** From 1. */
  bagPosId?: number;
}
