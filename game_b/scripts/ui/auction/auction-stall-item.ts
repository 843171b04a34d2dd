import { Label, Sprite } from "#engine/draw";
import {
  AUCTION_SET,
  type AuctionStallData,
  BAG_TYPE,
  COIN_TYPE,
  COMMAND_TYPE,
  ComponentBase,
  Core,
  GameUtil,
  type ItemData,
  type ItemRow,
  LAYER,
  type Message,
  UI_PATH,
  Util,
} from "../../core";
import { AuctionPage1 } from "./auction-page1";

const BY_VIDEO = -1;

/** A stall on which the player can put an item: locked, empty or occupied. */
export class AuctionStallItem extends ComponentBase<{ unlockData: AuctionStallData } | undefined> {
  unlockPrice = 0;
  itemData?: ItemData;
  itemConfig?: ItemRow;

  override initBtnEvent(): void {
    this.onTap("addBtn", this.addBtnEvent);
    this.onTap("unlockBtn", this.unlockBtnEvent);
  }

  override initData(): void {
    this.itemData = undefined;
    this.itemConfig = undefined;
    if (!this.data) return;
    this.unlockPrice = Core.config.getAuctionSetConfig(AUCTION_SET.GridUnlockCost)[this.data.unlockData.stallId - 1];
  }

  override initView(): void {
    this.refreshView();
  }

  override receiveMessage({ command, data }: Message): void {
    if (command !== COMMAND_TYPE.auctionAddItem || data.autionStallId !== this.data?.unlockData.stallId) return;
    this.itemData = data.itemData;
    this.itemConfig = data.itemConfig;
    AuctionPage1.Ins.selfAuctionItemDataArr.push(data.itemData);
    this.refreshView();
    Util.popAct([this.rc.get("iconSp")]);
  }

  get bAdUnlock(): boolean {
    return this.unlockPrice === BY_VIDEO;
  }

  refreshView(): void {
    if (!this.data) return;
    const { bUnlock } = this.data.unlockData;
    const isTaken = this.itemConfig !== undefined && (this.itemData?.itemNum ?? 0) > 0;
    const icon = this.rc.get("iconSp", Sprite);
    icon.frame = null;
    if (isTaken) Util.loadBundleSpFr(icon, `publicRes/img/itemIcon/${this.itemConfig!.Icon}`);
    this.rc.get("addBtn").active = bUnlock && !isTaken;
    this.rc.get("unlockBtn").active = !bUnlock;
    this.rc.get("adIcon").active = this.bAdUnlock;
    this.rc.get("goldLayer").active = !this.bAdUnlock;
    this.rc.get("goldLb", Label).text = Util.formatNumUnit(this.unlockPrice);
  }

  addBtnEvent(): void {
    this.#openBag();
  }

  unlockBtnEvent(): void {
    if (this.bAdUnlock) GameUtil.watchAd("解锁拍卖摊位", () => this.#unlock());
    else if (Core.coin.isEnough(COIN_TYPE.gold, this.unlockPrice)) {
      Core.coin.modify(COIN_TYPE.gold, -this.unlockPrice);
      this.#unlock();
    } else GameUtil.showMoreGold();
  }

  async #openBag(): Promise<void> {
    const page = await Core.ui.openPage(LAYER.WINDOW_LAYER, UI_PATH.BagPage2);
    page?.init({ data: { bagType: BAG_TYPE.auction, autionStallId: this.data!.unlockData.stallId } });
  }

  #unlock(): void {
    this.data!.unlockData.bUnlock = true;
    Core.data.save();
    this.refreshView();
    Util.popAct([this.rc.get("addBtn")], { delay: 0 });
  }
}
