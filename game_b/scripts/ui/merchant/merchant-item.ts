import { Label, Sprite } from "#engine/draw";
import {
  COMMAND_TYPE,
  ComponentBase,
  Core,
  GameUtil,
  type ItemData,
  type ItemRow,
  type Message,
  Util,
} from "../../core";
import { closeHints, type OrderPage } from "./order-page";

const color = { greed: "#02A539", red: "#F32C2C" };

interface RowData {
  itemId: number;
  /** Number of units that the merchant wants. */
  itemNum: number;
  page: OrderPage;
}

/** An item that the merchant wants. */
export class MerchantItem extends ComponentBase<RowData> {
  itemData!: ItemData;
  itemConfig?: ItemRow;

  override initBtnEvent(): void {
    this.onTap("hintBtn", this.hintBtnEvent);
  }

  override initData(): void {
    this.itemData = Core.data.getItem(this.data.itemId);
    this.itemConfig = Core.config.getItem(this.data.itemId);
  }

  override initView(): void {
    GameUtil.loadBagItemSpFr(this.rc.get("iconSp", Sprite), this.data.itemId);
    this.refreshUi();
  }

  override receiveMessage({ command, data }: Message): void {
    if (command === COMMAND_TYPE.closeMerchantItemBuildingHint && data !== this.itemData)
      this.rc.get("hintNd").active = false;
  }

  refreshUi(): void {
    const { itemNum, page } = this.data;
    const held = this.itemData.itemNum;
    const numLb = this.rc.get("numLb", Label);
    numLb.style = { ...numLb.style, fill: held >= itemNum ? color.greed : color.red };
    this.#write("numLb", `${held}/${itemNum}`);
    this.#write("nameLb", this.itemConfig?.Name ?? "");
    this.#write("basePriceLb", Util.formatNumUnit(this.itemConfig?.Price ?? 0));
    this.#write("raiseCoefLb", Util.convertToPercentage(page.getRaisePriceCoef() ?? 0));
    this.#write("realPriceLb", Util.formatNumUnit(this.getRealPrice()));
    this.#write("hintLb", Core.config.getBuildingConfig(this.itemConfig?.BuildId ?? 0)?.name ?? "");
    this.rc.get("hintNd").active = false;
  }

  getRealPrice(): number {
    return this.data.page.priceOf(this.data.itemId);
  }

  /** Shows where the item can be obtained. */
  hintBtnEvent(): void {
    const hint = this.rc.get("hintNd");
    hint.active = !hint.active;
    if (hint.active) closeHints(this.itemData);
  }

  #write(key: string, words: string): void {
    this.rc.get(key, Label).text = words;
  }
}
