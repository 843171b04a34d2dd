import type { BAG_TYPE, ItemData, ItemRow } from "../../core";

/** The stall, plot or slot for which an item is selected. Empty for the general bag. */
export interface BagContext {
  /** Id of the slot, plot or auction stall that will get the item. */
  stallPosId?: number;
  farmPosId?: number;
  autionStallId?: number;
  bSlicing?: boolean;
  bSculpture?: boolean;
}

/** The data for a bag that is opened for a certain purpose. */
export interface BagOpenData extends Pick<BagContext, "stallPosId" | "farmPosId" | "autionStallId"> {
  bagType: BAG_TYPE;
}

/** A reference to the bag's own entry, not a copy: the receiver may modify it. */
export interface Listed {
  itemData: ItemData;
  itemConfig: ItemRow;
  /** Set if fewer units are available than the entry has. */
  itemNum?: number;
}

export type BagDetailData = Listed & BagContext;

export interface BagCellData extends BagDetailData {
  bagType?: BAG_TYPE;
  /** Starts at 1. */
  bagPosId?: number;
}
