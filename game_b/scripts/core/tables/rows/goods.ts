import type { BAG_ITEM_TYPE, ITEM_QUALITY, ITEM_TYPE } from "../../enums";
import type { ItemPair, Range } from "./pair";

export type ItemRow = {
  ItemId: number;
  Name: string;
  Type: ITEM_TYPE;
  BagType: BAG_ITEM_TYPE;
  /** -1 for gold. */
  Quality: ITEM_QUALITY | -1;
  /** Value in gold. */
  Cost: number;
  /** The price that orders pay, before raises. */
  Price: number;
  /** 1: each unit has its own entry in the bag, with an id and possibly a price. */
  Dup: number;
  /** The building where it can be obtained, or 0. */
  BuildId: number;
  /** 1: can't be sold at the street stall. */
  Shelving: number;
  /** 1: can be sold at auction. */
  Auction: number;
  /** The crop that a seed grows into, or 0. */
  Crops: number;
  Icon: number;
  /** The description in the bag. */
  Text?: string;
};

export type ShopRow = {
  ShopId: number;
  ItemId: number;
  Name: string;
  /** Available once this task was opened; 0: always. */
  Unlock: number;
  /** 1: only available while its task is open and needs the item. */
  Visible: number;
  TaskId: number;
  /** Number of units after each restock. */
  Inventory: Range;
  Weight: number;
};

/** An order that belongs to the story. */
export type IndentRow = {
  IndentId: number;
  Title: string;
  Request: ItemPair[];
  AD_Num: number[];
  BuildId: number;
  /** Bonus in percent. */
  Percent: number;
  /** Rich text. */
  Talk: string;
};

/** An item that a random order may request for this building. */
export type IndentRandomRow = { Id: number; ItemId: number; BuildId: number; Weight: number };

/** A home that can be bought. */
export type EstateRow = { EstateId: number; Name: string; Cost: number; Des: string };
