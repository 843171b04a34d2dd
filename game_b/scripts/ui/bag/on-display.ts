import { Core, type ItemData, LAYER } from "../../core";

interface StallPage {
  stallItemIdArr: readonly number[];
  stallItemUuidArr: readonly number[];
}

interface AuctionPage1 {
  selfAuctionItemDataArr: readonly ItemData[];
}

/** Whether the open street stall shows this entry already. */
export function isOnStall({ itemId, itemUUID }: ItemData): boolean {
  const stall = openWindow<StallPage>("StallPage");
  if (!stall) return false;
  return itemUUID ? stall.stallItemUuidArr.includes(itemUUID) : stall.stallItemIdArr.includes(itemId);
}

/** How many units of this entry aren't with the open auction house yet. */
export function countUnconsigned({ itemId, itemUUID, itemNum }: ItemData): number {
  const lots = openWindow<AuctionPage1>("AuctionPage1")?.selfAuctionItemDataArr ?? [];
  const own = lots.filter((lot) => (itemUUID ? lot.itemUUID === itemUUID : lot.itemId === itemId));
  return itemNum - own.length;
}

/** One that is closing may still stand beside it. */
function openWindow<Page>(name: string): Page | null {
  const windows = Core.ui.getLayer(LAYER.WINDOW_LAYER)?.children ?? [];
  return (windows.findLast((node) => node.name === name)?.getComponent(name) as Page | null | undefined) ?? null;
}
