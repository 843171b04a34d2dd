/*
 * Carries out errands on trading pages. A function makes one step from the current state of its
 * page, so planting and harvesting a crop takes several calls. Game data and fields of the page's
 * components decide which entry to tap, and the errand names the wanted item, amount or estate.
 */
import { DATA_NAME } from "../../../game_b/scripts/core/save/data-name";
import { game, wantsVideo } from "./game";
import type { Hands } from "./hands";
import { gold, goodsForSale } from "./money";
import { dataOf } from "./screen";
import { sees, tap, tapEntry, wait } from "./touch";

/**
 * Only the fields that are read below. The component is cast to this type without a check, so a
 * renamed field would fail at run time.
 */
interface Stall {
  stallItemIdArr: number[];
  stallItemUuidArr: number[];
}

interface Slot {
  stallPosData: { id: number; bUnlock: boolean };
}

interface Model {
  jadeSculptureConfig: { AccId: number };
  modelData: { bUnlock: boolean };
}

interface Bargain {
  data: { jadeData: { priceCoefArr: number[] } };
  currPrice: number;
}

const MARKS = [1, 2, 3, 4, 5, 6, 7, 8];

/** What to do on pages where items are bought, made and sold. */
export const TRADE: Hands = {
  async ShopPage(errand) {
    const stock = game.core.data.get(DATA_NAME.shopData);
    // The position in the stock is also the index of the list entry, so filtering the stock first
    // would tap the wrong item.
    const index = stock.findIndex(({ itemId, itemNum }) => itemId === errand?.itemId && itemNum > 0);
    return index >= 0 && tapEntry(`ShopPage/ShopItem[${index}]`);
  },
  async ShopDetailPage(errand) {
    // Starts at 1 because the first piece needs no tap: a count of 3 taps the button twice, and a
    // missing count buys without adding.
    for (let more = 1; more < (errand?.count ?? 1); more++) await tap("ShopDetailPage/addBtn");
    return tap("ShopDetailPage/buyBtn");
  },

  async StallPage() {
    if (await tap("StallPage/StallRole/dialogNd")) return true;
    const { stallItemIdArr, stallItemUuidArr } = this.node.getComponent("StallPage") as unknown as Stall;
    // Items with a UUID are compared by it, others by their kind. A second piece with its own UUID
    // therefore still counts as more, but a plain item that is already on the stall doesn't.
    const hasMore = goodsForSale().some(({ itemId, itemUUID }) =>
      itemUUID ? !stallItemUuidArr.includes(itemUUID) : !stallItemIdArr.includes(itemId),
    );
    const free = dataOf<Slot>(this.node, "StallItem").find(
      ({ stallPosData: { id, bUnlock } }) => bUnlock && sees(`StallPage/StallItem_${id}/addIconNd`),
    );
    if (hasMore && free && (await tap(`StallPage/StallItem_${free.stallPosData.id}`))) return true;
    return (wantsVideo() && (await tap("StallPage/sellAllBtn"))) || wait(0.5);
  },

  MerchantPage: () => tap("MerchantPage/submitBtn"),
  /** The first raise of the price is free. */
  async MerchantPage2() {
    const raises = game.rules.getRandomIndent()?.raisePriceNum ?? 0;
    const isFree = game.core.data.get(DATA_NAME.bFirstRandomIndent) && raises === 0;
    // With videos, the button is tried while the number of raises is 0, 1 or 2; from 3 on, the
    // order is submitted as it is.
    if ((isFree || (wantsVideo() && raises < 3)) && (await tap("MerchantPage2/raisePriceBtn"))) return true;
    return tap("MerchantPage2/submitBtn");
  },
  BegPage: async () => (await tap("BegPage/giveAlmsBtn")) || wait(0.5),
  // Estates count from 1 and list entries from 0, so estate 3 is entry 2. The errand must name an
  // estate.
  HousePropertyPage: (errand) => tapEntry(`HousePropertyPage/HousePropertyItem[${errand!.estateId! - 1}]/sureBtn`),

  /** For each crop: gets a seed, plants, tends and harvests it. */
  async FarmPage(errand) {
    if (await tap("FarmPage/CropItem/stageDialog")) return wait(0.8);
    const seed = game.rules.getSeedItemConfig(errand?.itemId ?? 0);
    const plots = game.core.data.get(DATA_NAME.farmDataArr);
    const free = plots.findIndex(({ bUnlock, seedId }) => bUnlock && seedId === null);
    if (seed && free >= 0 && game.core.data.getItem(seed.ItemId).itemNum > 0) return tap(`FarmPage/FarmItem[${free}]`);
    return (await tap("FarmPage/getSeedBtn")) || wait(0.5);
  },

  async JadePage(errand) {
    const stones = game.core.data.get(DATA_NAME.jadeDataArr);
    // Without a wanted item, the first stone in stock will do.
    const isWanted = ({ jadeId, jadeNum }: (typeof stones)[number]) =>
      jadeNum > 0 && (!errand?.itemId || game.core.config.getJadeConfig(jadeId)?.ItemId === errand.itemId);
    const index = stones.findIndex(isWanted);
    if (index < 0) return false;
    await tap(`JadePage/JadeItem[${index}]/iconSp`);
    return tap("JadePage/bargainBtn");
  },
  /** Discusses two marks, which may be on different sides of the stone. */
  async JadeBargainPage() {
    const page = "JadeBargainPage";
    const { data, currPrice } = this.node.getComponent(page) as unknown as Bargain;
    if (data.jadeData.priceCoefArr.length >= 2) return gold() >= currPrice && tap(`${page}/buyBtn`);
    // Marks with a red circle are skipped, and a mark that can't be seen isn't tapped. When this
    // side offers no more, the arrow leads to the others.
    for (const mark of MARKS)
      if (!sees(`${page}/slot_${mark}/redCircle`) && (await tap(`${page}/slot_${mark}`))) return wait(3);
    return tap(`${page}/rightArrowBtn`);
  },

  async JadeSlicingPage() {
    if (await tap("JadeSlicingPage/addBtn")) return true;
    return (await tap("JadeSlicingPage/sureBtn")) || wait(0.5);
  },

  async JadeSculpturePage(errand) {
    const page = "JadeSculpturePage";
    if (await tap(`${page}/addBtn`)) return true;
    const models = dataOf<Model>(this.node, "JadeSculptureModelItem");
    const index = models.findIndex(({ jadeSculptureConfig }) => jadeSculptureConfig.AccId === errand?.itemId);
    const card = `${page}/JadeSculptureModelItem[${index}]`;
    if (index < 0) return wait(0.5);
    // If neither button can be tapped, the card itself is still tried below.
    if (!models[index].modelData.bUnlock)
      for (const button of ["adUnlockBtn", "goldUnlockBtn"]) if (await tapEntry(`${card}/${button}`)) return true;
    await tapEntry(card);
    return (await tap(`${page}/sureBtn`)) || wait(0.5);
  },
};
