import { Label, Particles, Sprite } from "#engine/draw";
import type { Node } from "#engine/node";
import {
  BAG_TYPE,
  COIN_TYPE,
  COMMAND_TYPE,
  ComponentBase,
  Core,
  DATA_NAME,
  GameUtil,
  GUIDE_STAGE,
  ITEM_TYPE,
  type ItemData,
  type ItemRow,
  LAYER,
  type Message,
  type StallPosData,
  UI_PATH,
  Util,
} from "../../core";
import { StallPage } from "./stall-page";

interface SaleOptions {
  /** Whether the player gets the gold. */
  bModifyGold?: boolean;
  /** Set if only the place with this item should sell. */
  otherItemData?: ItemData;
  goldFlyFromNode?: Node;
  succCb?: () => void;
}

/** A place on the stall. Its item stays in the bag until it is sold. */
export class StallItem extends ComponentBase<{ stallPosData: StallPosData }> {
  /** A reference to the bag's entry, so that the amount is always up to date. */
  itemData: ItemData | null = null;
  itemConfig: ItemRow | null = null;

  override initTouchEvent(): void {
    const stall = this.rc.get("stall");
    Util.addPressEvent(this.node, () => this.clickEvent(), stall);
  }

  override initView(): void {
    this.refreshView();
  }

  override receiveMessage({ command, data }: Message): void {
    if (command === COMMAND_TYPE.stallAddItem && data.stallPosId === this.data.stallPosData.id) this.addItem(data);
    if (command !== COMMAND_TYPE.stallSubItem) return;
    const { itemdata, goldFlyFromNode, succCb } = data;
    this.subItem(itemdata.itemNum, { otherItemData: itemdata, goldFlyFromNode, succCb });
  }

  getItemData(): ItemData | null {
    return this.itemData;
  }

  getItemConfig(): ItemRow | null {
    return this.itemConfig;
  }

  /** The price of this many units, including the raises since the page was opened. */
  getPrice(count = 1): number {
    const { itemData, itemConfig } = this;
    if (!itemData || !itemConfig) return 0;
    const own = itemConfig.Type === ITEM_TYPE.jadeSlicing ? itemData.itemPrice : undefined;
    const { raisePriceCoef, currRaisePriceNum } = StallPage.Ins;
    const price = (own || itemConfig.Cost) * count * raisePriceCoef ** currRaisePriceNum;
    return Number.isNaN(price) ? 0 : Math.ceil(price);
  }

  getTotalPrice(): number {
    return this.itemData ? this.getPrice(this.itemData.itemNum) : 0;
  }

  addItem({ itemData, itemConfig }: { itemData: ItemData; itemConfig: ItemRow }): void {
    Object.assign(this, { itemData, itemConfig });
    this.refreshView();
    StallPage.Ins.stallItemIdArr.push(itemData.itemId);
    if (itemData.itemUUID) StallPage.Ins.stallItemUuidArr.push(itemData.itemUUID);
    Util.popAct([this.rc.get("iconSp")], { delay: 0.2 });
    Core.audio2.playSound("stall/audio/shelved");
  }

  subItem(count: number, { bModifyGold = true, otherItemData, goldFlyFromNode, succCb }: SaleOptions = {}): void {
    const { itemData } = this;
    if (!itemData || (otherItemData && !isSame(itemData, otherItemData))) return;
    const { itemId, itemUUID, itemNum } = itemData;
    if (itemNum < count) {
      Core.dialog.openToast("物品不足");
      return;
    }
    const price = this.getPrice(count);
    Core.data.subItem(itemId, { itemNum: count, itemUUID, bHint: false });
    if (bModifyGold) Core.coin.modify(COIN_TYPE.gold, price, { flyFromNode: goldFlyFromNode });
    this.refreshView();
    this.rc.get("sparksNd", Particles).emit(10);
    succCb?.();
  }

  subAllItem(bModifyGold = true): void {
    if (this.itemData) this.subItem(this.itemData.itemNum, { bModifyGold });
  }

  refreshView(): void {
    if (!this.node.isValid) return;
    const { bUnlock } = this.data.stallPosData;
    const { itemData, itemConfig } = this;
    const icon = this.rc.get("iconSp", Sprite);
    const isFilled = itemData !== null && itemConfig !== null && itemData.itemNum > 0;
    this.rc.get("adIconNd").active = !bUnlock;
    this.rc.get("addIconNd").active = bUnlock && !isFilled;
    this.rc.get("goldNd").active = bUnlock;
    icon.node.active = isFilled;
    if (isFilled) GameUtil.loadBagItemSpFr(icon, itemData.itemId);
    this.rc.get("nameLb", Label).text = isFilled ? `${itemConfig.Name}x${itemData.itemNum}` : "";
    this.rc.get("goldLb", Label).text = isFilled ? Util.formatNumUnit(this.getTotalPrice()) : "0";
  }

  /** Animates the price after a raise. */
  showRaise(): void {
    this.refreshView();
    if (this.itemData?.itemNum && this.node.isValid) Util.popAct([this.rc.get("goldNd")], { delay: 0 });
  }

  clickEvent(): void {
    if (!this.data.stallPosData.bUnlock) GameUtil.watchAd("解锁地摊", () => this.#unlock());
    else if (!this.itemData?.itemNum) this.#openBag();
  }

  #unlock(): void {
    this.data.stallPosData.bUnlock = true;
    Core.data.save();
    this.refreshView();
  }

  async #openBag(): Promise<void> {
    const stall = StallPage.Ins;
    const opening = Core.ui.openPage(LAYER.WINDOW_LAYER, UI_PATH.BagPage2);
    const { guide } = Core;
    stall.bOnChoose = true;
    const closeCb = () => {
      stall.bOnChoose = false;
    };
    const data = { bagType: BAG_TYPE.stall, stallPosId: this.data.stallPosData.id };
    opening.then((bag) => (bag ? bag.init({ data, closeCb }) : closeCb()));
    guide.refreshGuideStep(GUIDE_STAGE.stall);
    guide.closeGuidePage(GUIDE_STAGE.getMoney1);
    guide.removeFingerClick(GUIDE_STAGE.getMoney2);
    if (!Core.data.get(DATA_NAME.bagData).some(canBeSetOut)) guide.finishGuide(GUIDE_STAGE.getMoney1);
  }
}

const canBeSetOut = ({ itemId, itemNum }: ItemData) => itemNum > 0 && GameUtil.isForSale(itemId);

/** Items that are stored as separate units are compared by their own ids. */
const isSame = (own: ItemData, wanted: ItemData) =>
  wanted.itemUUID ? own.itemUUID === wanted.itemUUID : own.itemId === wanted.itemId;
