import {
  AUCTION_SET,
  type AuctionStallData,
  BUILDING_ID,
  ComponentBase,
  Core,
  DATA_NAME,
  GameUtil,
  type ItemData,
  LAYER,
  UI_PATH,
  Util,
} from "../../core";

const OPEN_FROM_START = 0;

/** The page on which the player selects items for the auction. They are sold after some items of the auction house. */
export class AuctionPage1 extends ComponentBase {
  /** The latest instance, which the auction hall and the bag read. */
  static Ins: AuctionPage1;

  override buildingId = BUILDING_ID.auction;
  override bCoverScreen = true;
  /** References to entries of the bag in the order in which they were added. Each stands for one unit. */
  selfAuctionItemDataArr: ItemData[] = [];
  npcAuctionItemTotalNum = 0;

  override onLoad(): void {
    AuctionPage1.Ins = this;
    super.onLoad();
  }

  override initBtnEvent(): void {
    this.onTap("sureBtn", this.sureBtnEvent);
    this.onTap("backBtn", this.closePage);
  }

  override initData(): void {
    this.initAuctionStallUnlockData();
    this.npcAuctionItemTotalNum = Util.randomInt(...Core.config.getAuctionSetConfig(AUCTION_SET.SystemPlanRange));
  }

  override initView(): void {
    this.initAuctionStallLayerView();
    GameUtil.initSecretaryItem(this.rc.get("SecretaryItem"), this.buildingId);
  }

  /** Stalls that were unlocked once stay unlocked, even if the table changes. */
  initAuctionStallUnlockData(): void {
    const stalls = Core.data.get(DATA_NAME.auctionStallUnlockDataArr);
    for (const [index, price] of Core.config.getAuctionSetConfig(AUCTION_SET.GridUnlockCost).entries()) {
      const stallId = index + 1;
      if (!stalls.some((stall) => stall.stallId === stallId)) {
        stalls.push({ stallId, bUnlock: price === OPEN_FROM_START });
      }
    }
    Core.data.save();
  }

  initAuctionStallLayerView(): void {
    const layer = this.rc.get("auctionStallLayer");
    layer.active = true;
    for (const stall of layer.children) stall.active = false;
    for (const unlockData of Core.data.get(DATA_NAME.auctionStallUnlockDataArr)) {
      const node = Util.getChildById(layer, unlockData.stallId);
      if (!node) continue;
      node.active = true;
      node.getComponent<ComponentBase<{ unlockData: AuctionStallData }>>("AuctionStallItem")!.init({
        data: { unlockData },
      });
    }
  }

  sureBtnEvent(): void {
    if (this.selfAuctionItemDataArr.length === 0) Core.dialog.openToast("请先选择拍卖物品");
    else this.#openHall();
  }

  async #openHall(): Promise<void> {
    const { npcAuctionItemTotalNum } = this;
    const page = await Core.ui.openPage(LAYER.DIALOG_LAYER, UI_PATH.AuctionEnterPage);
    page?.init({ data: { npcAuctionItemTotalNum }, completeCb: () => this.#clear() });
  }

  #clear(): void {
    this.selfAuctionItemDataArr = [];
    if (this.node.isValid) this.initAuctionStallLayerView();
  }
}
