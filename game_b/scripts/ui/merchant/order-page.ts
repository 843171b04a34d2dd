import { Label } from "#engine/draw";
import { Skeleton } from "#engine/figures";
import { COMMAND_TYPE, ComponentBase, Core, type ItemData, MESSAGE_TYPE, Util } from "../../core";
import type { MerchantItem } from "./merchant-item";

/** Margin around the text in the merchant's speech bubble. */
const BUBBLE_MARGIN = 45;

/** The common part of both merchant pages: the list of wanted items, and the price. */
export abstract class OrderPage extends ComponentBase {
  itemTsArr: MerchantItem[] = [];
  /** The items whose rows are currently being created. */
  #listed: readonly ItemData[] = [];

  /** The bonus on the base prices as a fraction; null if there is no order. */
  abstract getRaisePriceCoef(): number | null;
  abstract submitBtnEvent(): void;
  abstract raisePriceBtnEvent(): void;

  override initBtnEvent(): void {
    this.onTap("submitBtn", this.submitBtnEvent);
    this.onTap("raisePriceBtn", this.raisePriceBtnEvent);
  }

  override initTouchEvent(): void {
    this.findNode("mask")!.on("touch-end", this.closeBtnEvent, this);
    this.rc.get("bgNd").on("touch-end", () => closeHints());
  }

  get totalPrice(): number {
    return this.#listed.reduce((sum, { itemId }) => sum + this.priceOf(itemId), 0);
  }

  /** The price of one row, without its amount. */
  priceOf(itemId: number): number {
    return (Core.config.getItem(itemId)?.Price ?? 0) * (1 + (this.getRaisePriceCoef() ?? 0));
  }

  async list(items: readonly ItemData[]): Promise<void> {
    for (const { node } of this.itemTsArr) node.destroy();
    this.itemTsArr = [];
    this.#listed = items;
    for (const { itemId, itemNum } of items) {
      const row = await Core.ui.addUI<MerchantItem>(this.rc.get("itemLayer"), "merchant/prefab/MerchantItem");
      if (this.#listed !== items) return row.node.destroy();
      this.itemTsArr.push(row);
      row.init({ data: { itemId, itemNum, page: this } });
    }
  }

  refreshItem(): void {
    for (const row of this.itemTsArr) row.refreshUi();
  }

  showTotal(): void {
    this.rc.get("totalPriceLb", Label).text = `收购总价：${Util.formatNumUnit(this.totalPrice)}`;
  }

  /** Sets the text of the speech bubble, and adapts its height. */
  say(words: string): void {
    const label = this.rc.get("descRt", Label);
    label.text = words;
    label.node.parent!.height = label.layOut().height + BUBBLE_MARGIN;
  }

  /** The merchant plays this animation once. */
  react(motion: string): void {
    const merchant = this.rc.get("merchant", Skeleton);
    merchant.play(motion);
    merchant.onComplete = () => merchant.play("idle", true);
  }

  pulse(button: string): void {
    const node = this.rc.get(button);
    node.setScale(1);
    Util.scaleAct(node);
  }

  holdsAll(): boolean {
    return this.#listed.every(({ itemId, itemNum }) => Core.data.getItem(itemId).itemNum >= itemNum);
  }

  takeAll(): void {
    for (const { itemId, itemNum } of this.#listed) Core.data.subItem(itemId, { itemNum, bHint: false });
  }
}

/** Closes all hints except that of this item. */
export function closeHints(itemData?: ItemData): void {
  Core.mc.sendCustomMessage(MESSAGE_TYPE.ui, COMMAND_TYPE.closeMerchantItemBuildingHint, itemData);
}
