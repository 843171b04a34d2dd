import { Core, type ItemData, LAYER } from "../../core";

interface StallPage {
  stallItemIdArr: readonly number[];
  stallItemUuidArr: readonly number[];
}

interface AuctionPage1 {
  selfAuctionItemDataArr: readonly ItemData[];
}

/** Whether the entry is already on the open street stall. */
export function isOnStall({ itemId, itemUUID }: ItemData): boolean {
  const stall = openWindow<StallPage>("StallPage");
  if (!stall) return false;
  return itemUUID ? stall.stallItemUuidArr.includes(itemUUID) : stall.stallItemIdArr.includes(itemId);
}

/** Number of units that haven't been added to the open auction page. */
export function countUnconsigned({ itemId, itemUUID, itemNum }: ItemData): number {
  const lots = openWindow<AuctionPage1>("AuctionPage1")?.selfAuctionItemDataArr ?? [];
  const own = lots.filter((lot) => (itemUUID ? lot.itemUUID === itemUUID : lot.itemId === itemId));
  return itemNum - own.length;
}

/** An older instance that is closing may still exist, and is ignored. */
function openWindow<Page>(name: string): Page | null {
  const windows = Core.ui.getLayer(LAYER.WINDOW_LAYER)?.children ?? [];
  return (windows.findLast((node) => node.name === name)?.getComponent(name) as Page | null | undefined) ?? null;
}
