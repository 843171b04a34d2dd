import { Core, GameUtil, type ItemData } from "../../core";
import { AuctionPage1 } from "./auction-page1";
import { Lot } from "./lot";

/**
 * The items as selected on the first page. Without that page, as in tests, there are only items of the auction house.
 */
const program = (): Pick<AuctionPage1, "npcAuctionItemTotalNum" | "selfAuctionItemDataArr"> =>
  AuctionPage1.Ins ?? { npcAuctionItemTotalNum: 3, selfAuctionItemDataArr: [] };

/** Returns the items of the auction house first, then the player's. Null after the last one. */
export function createLot(orderId: number): Lot | null {
  const { npcAuctionItemTotalNum, selfAuctionItemDataArr } = program();
  const isNpcItem = orderId <= npcAuctionItemTotalNum;
  const itemData = isNpcItem ? drawNpcItem() : selfAuctionItemDataArr[orderId - npcAuctionItemTotalNum - 1];
  const itemConfig = itemData && Core.config.getItem(itemData.itemId);
  return itemConfig ? new Lot(orderId, isNpcItem, itemData, itemConfig) : null;
}

export function isLast(orderId: number): boolean {
  const { npcAuctionItemTotalNum, selfAuctionItemDataArr } = program();
  return orderId >= npcAuctionItemTotalNum + selfAuctionItemDataArr.length;
}

function drawNpcItem(): ItemData | undefined {
  const row = GameUtil.drawAuctionItem();
  return row && { itemId: row.ItemId, itemNum: 1 };
}
