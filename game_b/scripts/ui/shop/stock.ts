import { BUILDING_ID, Core, DATA_NAME, GameUtil, type ItemData, type ShopRow, Util } from "../../core";

/** Numbers of the table's rows that a new shop offers, in this order. */
const FIRST = [1, 2, 3, 4, 5, 6, 7, 8, 9];

/** Called when the player enters. If the shop has nothing that the task needs, it gets new goods. */
export function openStock(): void {
  if (goodsOnOffer().length === 0)
    shelve(FIRST.map((shopId) => Core.config.getShopItem({ shopId })).filter((row) => row !== null));
  const needed = GameUtil.drawFreeGoods();
  if (needed) shelve(needed);
}

/** References into the save record. Goods that aren't in the tables any more are skipped. */
export function goodsOnOffer(): ItemData[] {
  return Core.data.get(DATA_NAME.shopData).filter(({ itemId }) => Core.config.getItem(itemId));
}

/** Whether the player needs something that the shop sells, but doesn't offer now. */
export function lacksNeeded(): boolean {
  const ofTask = GameUtil.getTaskItemProgressArr().filter((row) => row.currItemNum < row.needItemNum);
  const ofOrder = GameUtil.getRandomIndent()?.itemDataArr ?? [];
  const wanted = [...ofTask, ...ofOrder.filter((item) => Core.data.getItem(item.itemId).itemNum < item.itemNum)];
  const offered = new Set(goodsOnOffer().map(({ itemId, itemNum }) => (itemNum > 0 ? itemId : undefined)));
  return wanted.some(
    ({ itemId }) => itemId && Core.config.getItem(itemId)?.BuildId === BUILDING_ID.shop && !offered.has(itemId),
  );
}

/** Called after a video. */
export function restock(): void {
  shelve(GameUtil.drawGoods());
}

function shelve(rows: readonly ShopRow[]): void {
  const value = rows.map(({ ItemId, Inventory: [least, most] }) => ({
    itemId: ItemId,
    itemNum: Util.randomInt(least, most),
  }));
  Core.data.set(DATA_NAME.shopData, { value });
}
