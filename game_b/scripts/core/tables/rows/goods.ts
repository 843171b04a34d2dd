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
  /** What orders pay for it, before any rise. */
  Price: number;
  /** 1: each unit is an entry of its own in the bag, with an id and perhaps a price. */
  Dup: number;
  /** Where it is found, or 0. */
  BuildId: number;
  /** 1: may not go on the street stall. */
  Shelving: number;
  /** 1: may go to the auction. */
  Auction: number;
  /** What a seed grows into, or 0. */
  Crops: number;
  Icon: number;
  /** What the bag tells of it. */
  Text?: string;
};

export type ShopRow = {
  ShopId: number;
  ItemId: number;
  Name: string;
  /** The row may be stocked once this task was opened; 0: always. */
  Unlock: number;
  /** 1: stocked only while its task is open and needs the item. */
  Visible: number;
  TaskId: number;
  /** Units for each restock. */
  Inventory: Range;
  Weight: number;
};

/** An order of the story. */
export type IndentRow = {
  IndentId: number;
  Title: string;
  Request: ItemPair[];
  AD_Num: number[];
  BuildId: number;
  /** Percent that the order pays on top. */
  Percent: number;
  /** Rich text. */
  Talk: string;
};

/** An item that a random order of this building may ask for. */
export type IndentRandomRow = { Id: number; ItemId: number; BuildId: number; Weight: number };

/** A home to buy. */
export type EstateRow = { EstateId: number; Name: string; Cost: number; Des: string };
