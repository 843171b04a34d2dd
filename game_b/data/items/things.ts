import { BAG_ITEM_TYPE, type BUILDING_ID, ITEM_TYPE } from "../../scripts/core/enums";
import type { ItemRow } from "../../scripts/core/tables/rows";

/** `Price` is equal to `Cost` by default. Items that are `kept` belong to the story and can't be sold. */
type Cells = [ItemId: number, Name: string, Quality: 0 | 1 | 2 | 3, Cost: number, Price?: number, kept?: 1];

/** Items that are found, made or bought at one building. */
export function things(BuildId: BUILDING_ID | 0, rows: Cells[], shared: Partial<ItemRow> = {}): ItemRow[] {
  return rows.map(([ItemId, Name, Quality, Cost, Price = Cost, kept = 0]) => ({
    ItemId,
    Name,
    Type: ITEM_TYPE.item,
    BagType: BAG_ITEM_TYPE.item,
    Quality,
    Cost,
    Price,
    Dup: 99,
    BuildId,
    Shelving: kept,
    Crops: 0,
    Icon: ItemId,
    ...shared,
    Auction: kept ? 0 : (shared.Auction ?? 0),
  }));
}
