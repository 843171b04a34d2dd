import { Label, Sprite } from "#engine/draw";
import { Color } from "#engine/math";
import {
  AUCTION_SET,
  COIN_TYPE,
  ComponentBase,
  Core,
  Dao,
  GameUtil,
  type ItemData,
  LAYER,
  UI_PATH,
  Util,
} from "../../core";

export interface AuctionResult {
  /** True for items of the auction house. False: the player has bought back their own item. */
  bNpcItem: boolean;
  currItemTotalPrice: number;
  currAuctionPrice: number;
  itemData: ItemData;
}

/** Shown when the player has won an item. */
export class AuctionResultPage extends ComponentBase<AuctionResult> {
  /** What the player has gained or lost by the purchase. */
  resultPrice = 0;

  #isReviving = false;

  override initBtnEvent(): void {
    this.onTap("closeBtn", this.closeBtnEvent);
    this.onTap("sureBtn", this.sureBtnEvent);
  }

  override initView(): void {
    const { bNpcItem, currItemTotalPrice, currAuctionPrice, itemData } = this.data;
    const fee = (currAuctionPrice * Core.config.getAuctionSetConfig(AUCTION_SET.Brokerage)) / 100;
    this.resultPrice = bNpcItem ? currItemTotalPrice - currAuctionPrice : -fee;
    const write = (key: string, words: string) => {
      this.rc.get(key, Label).text = words;
    };
    write("price1Lb", `成交价: ${Util.formatNumUnit(currAuctionPrice)}`);
    write(
      "price2Lb",
      bNpcItem ? `市场价: ${Util.formatNumUnit(currItemTotalPrice)}` : `手续费: ${Util.formatNumUnit(fee)}`,
    );
    write("price3Lb", Util.formatNumUnit(this.resultPrice, { bShowPlusSign: true }));
    const { greed, red } = Dao.color;
    for (const key of ["descLb", "price3Lb"]) {
      const label = this.rc.get(key, Label);
      label.style = { ...label.style, fill: this.resultPrice >= 0 ? greed : red };
    }
    this.rc.get("sureBtn").active = !bNpcItem;
    Util.loadBundleSpFr(
      this.rc.get("iconSp", Sprite),
      `publicRes/img/itemIcon/${Core.config.getItem(itemData.itemId)?.Icon}`,
    );
    const rays = this.rc.get("raysNd", Sprite);
    rays.color = Color.from(this.resultPrice >= 0 ? "#ffd75e" : "#a58bd0");
    Util.lightTurnAct(rays.node);
  }

  /** Pays the price of a bought item, or the fee for the player's own. */
  override closeBtnEvent(): void {
    const amount = this.data.bNpcItem ? this.data.currAuctionPrice : -this.resultPrice;
    if (!Core.coin.isEnough(COIN_TYPE.gold, amount)) {
      this.noEnoughCoin();
      return;
    }
    Core.coin.modify(COIN_TYPE.gold, -amount);
    this.#finish();
  }

  /** Watching a video saves the player the fee. */
  sureBtnEvent(): void {
    GameUtil.watchAd("挽回损失", () => this.#finish());
  }

  /** The player's own items are still in the bag, so only others are added. */
  getItem(): void {
    if (this.data.bNpcItem) Core.data.addItem(this.data.itemData.itemId);
  }

  async noEnoughCoin(): Promise<void> {
    if (this.#isReviving) return;
    this.#isReviving = true;
    const page = await Core.ui.openPage(LAYER.DIALOG_LAYER, UI_PATH.ReplayPage, { waits: true });
    this.#isReviving = false;
    if (page) page.init({ completeCb: () => this.#finish(), closeCb: () => this.#cancel() });
    else this.#cancel();
  }

  /** Without a video, nothing is bought and nothing is paid. Otherwise the player could never leave. */
  #cancel(): void {
    if (this.node.isValid && !this.bOnClose) this.closePage();
  }

  #finish(): void {
    if (this.bOnClose || !this.node.isValid) return;
    this.getItem();
    this.closePage();
  }
}
