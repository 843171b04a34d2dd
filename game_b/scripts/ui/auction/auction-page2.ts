import { Label } from "#engine/draw";
import { Skeleton } from "#engine/figures";
import { ease, scaled, stopTweens, tween } from "#engine/time";
import { videos } from "#engine/videos";
import { Button } from "#engine/widgets";
import { GAIN, LOSS, PRICE } from "../../../assets/pieces";
import {
  AUCTION_SET,
  BUILDING_ID,
  COIN_TYPE,
  ComponentBase,
  Core,
  DATA_NAME,
  GameUtil,
  LAYER,
  UI_PATH,
  Util,
} from "../../core";
import type { AuctionNpcItem } from "./auction-npc-item";
import type { AuctionResult } from "./auction-result-page";
import { Bidding, type Hall } from "./bidding";
import { Crowd } from "./crowd";
import type { Lot } from "./lot";
import { createLot, isLast } from "./running-order";
import { Stage } from "./stage";

const SEATS = 8;
const CURTAIN_DELAY = 0.5;
const COUNTS = ["一次", "两次", "三次"];
/** Darkness of the hall for each of the three calls. */
const HUSH = [80, 150, 220];

/**
 * The auction hall, where the auction house's items are sold first, then the player's. `Bidding` controls the sequence;
 * this page displays it, and transfers items and gold.
 */
export class AuctionPage2 extends ComponentBase implements Hall {
  override buildingId = BUILDING_ID.auction;
  override bCoverScreen = true;

  #stage!: Stage;
  #bidding = new Bidding(this);
  #seats: AuctionNpcItem[] = [];
  #crowd = new Crowd([]);
  #leader?: AuctionNpcItem;

  override initNode(): void {
    this.#stage = new Stage(this);
    this.rc.get("dialogNd").active = false;
  }

  override initBtnEvent(): void {
    this.onTap("auctionBtn", this.auctionBtnEvent);
    this.onTap("nextItemBtn", this.nextItemBtnEvent);
    this.onTap("checkBtn", this.checkBtnEvent);
    this.onTap("backBtn", this.closePage);
  }

  override initView(): void {
    this.#bidding = new Bidding(this);
    this.initNpc();
    this.initAuctionResidueNum();
    this.#startLot(1);
    this.#openCurtain();
    GameUtil.addOrderUi(this.rc.get("orderNd"), this.buildingId);
  }

  override update(dt: number): void {
    super.update(dt);
    if (this.bOnClose || videos.isBusy) return;
    this.#bidding.tick(dt);
    this.#crowd.tick(dt);
  }

  /** Also closes the item's details, which may still be open when the last item is sold. */
  override onDestroy(): void {
    super.onDestroy();
    Core.ui.closePage(UI_PATH.AuctionItemDetailPage);
  }

  initNpc(): void {
    const faces = Util.randomIntArr(1, SEATS);
    this.#seats = this.rc.get("auctionNpcLayer").children.map((node, index) => {
      const seat = node.getComponent<AuctionNpcItem>("AuctionNpcItem")!;
      seat.init({ data: { spfrId: faces[index] } });
      return seat;
    });
    const others = this.#seats.filter(({ bSelf }) => !bSelf);
    this.#bidding.seatIds = others.map(({ id }) => id);
    this.#crowd = new Crowd(others);
  }

  initAuctionResidueNum(): void {
    if (Core.data.get(DATA_NAME.auctionNumData)) return;
    this.#refill(Core.config.getAuctionSetConfig(AUCTION_SET.BannerNum)[0]);
  }

  refreshAuctionBtn(): void {
    const { currNum, maxNum } = Core.data.get(DATA_NAME.auctionNumData)!;
    const action = this.#bidding.lot?.isNpcItem === false ? "抬价" : "举牌";
    this.rc.get("auctionAdIcon").active = currNum <= 0;
    this.rc.get("auctionNumLb", Label).text = currNum > 0 ? `${action}(${currNum}/${maxNum})` : "补充次数";
  }

  auctionBtnEvent(): void {
    if (this.bOnClose) return;
    const bids = Core.data.get(DATA_NAME.auctionNumData)!;
    if (bids.currNum > 0) this.#bid(bids);
    else {
      GameUtil.watchAd("补充举牌次数", () => {
        this.#refill(Core.config.getAuctionSetConfig(AUCTION_SET.BannerNum)[1]);
        this.refreshAuctionBtn();
      });
    }
  }

  /** Skips the item without selling it. */
  nextItemBtnEvent(): void {
    const { lot } = this.#bidding;
    if (!lot || lot.isKnockedDown) return;
    const skip = () => {
      GameUtil.addTaskItemAdNum();
      this.#startLot(lot.orderId + 1);
    };
    GameUtil.watchAd("下一件拍卖品", skip, () => {});
  }

  checkBtnEvent(): void {
    const { lot } = this.#bidding;
    if (lot) this.show(lot);
  }

  async show(lot: Lot): Promise<void> {
    const page = await this.#openDialog(UI_PATH.AuctionItemDetailPage, lot);
    const closeCb = () => this.#lookedAt(lot);
    if (page) page.init({ data: { itemConfig: lot.itemConfig }, closeCb });
    else closeCb();
  }

  async interrupt(lot: Lot): Promise<void> {
    const page = await this.#openDialog(UI_PATH.AuctionAccidentPage, lot);
    const closeCb = () => this.#bidding.resume(lot);
    if (page) page.init({ completeCb: () => this.#allowBids(false), closeCb });
    else closeCb();
  }

  hearBid(lot: Lot, seatId: number): void {
    const seat = this.#seats.find(({ id }) => id === seatId);
    if (this.#leader !== seat) this.#leader?.grumble();
    seat?.showSign();
    this.#lead(seat);
    if (!lot.isNpcItem && !seat?.bSelf) this.#seats.find(({ bSelf }) => bSelf)?.gloat();
    Core.audio2.playSound("auction/audio/bid");
    this.#stage.talk();
    this.#stage.say(filled(AUCTION_SET.AfterNPCTalk, `[size=40]${priceOf(lot)}[/size]`));
    this.#stage.hush(0);
  }

  call(lot: Lot, count: number): void {
    this.#stage.call(`${priceOf(lot)} ${COUNTS[count - 1]}`);
    if (lot.isMine) this.#crowd.giveUp(count);
    else this.#inviteBid();
    this.#stage.hush(HUSH[count - 1]);
    Core.audio2.playSound("auction/audio/call");
  }

  knockDown(lot: Lot): number {
    this.#stage.call("成交");
    this.#allowBids(false);
    this.rc.get("nextItemBtn", Button).interactable = false;
    return this.#stage.knock(() => {
      const winner = this.#leader;
      if (!winner) return;
      winner.rejoice();
      if (winner.bSelf || !lot.isNpcItem) Core.audio2.playSound("auction/audio/cheer");
      this.#stage.carryTo(winner.node);
    });
  }

  settle(lot: Lot): void {
    this.#stage.rest();
    if (lot.isMine) this.#openResult(lot);
    else {
      if (!lot.isNpcItem) this.#sell(lot);
      this.#startLot(lot.orderId + 1);
    }
  }

  /** Starts the auction of an item, or closes the hall after the last one. */
  #startLot(orderId: number): void {
    const lot = createLot(orderId);
    const next = this.rc.get("nextItemBtn", Button);
    next.node.active = !isLast(orderId);
    next.interactable = true;
    if (!lot) {
      this.closePage();
      return;
    }
    this.#bidding.start(lot);
    this.#lead();
    this.#stage.hush(0);
    this.#present(lot);
    this.refreshAuctionBtn();
  }

  #present(lot: Lot): void {
    const { orderId, smallestRaise, itemConfig } = lot;
    this.#stage.present(itemConfig);
    this.rc.get("taskSignNd").active = GameUtil.isLacking(itemConfig.ItemId);
    this.#stage.say(filled(AUCTION_SET.FirstNPCTalk, String(orderId), priceOf(lot), inColour(smallestRaise, PRICE)));
  }

  async #openCurtain(): Promise<void> {
    const shield = this.rc.get("pellucid");
    const later = ["auctionBtn", "talkNd", "checkBtn"].map((key) => this.rc.get(key));
    const curtain = this.rc.get("curtainSkel", Skeleton);
    shield.active = true;
    for (const node of later) node.active = false;
    curtain.play("idle1", true);
    if (!(await this.wait(CURTAIN_DELAY))) return;
    Core.audio2.playSound("auction/audio/curtain");
    if (!(await this.wait(curtain.play("play")))) return;
    curtain.play("idle2", true);
    shield.active = false;
    for (const node of later) node.active = true;
    Util.popAct(later, { delay: 0 });
    this.#stage.talk();
    this.#bidding.begin();
  }

  #bid(bids: { currNum: number }): void {
    const { lot } = this.#bidding;
    const seat = this.#seats.find(({ bSelf }) => bSelf);
    if (!lot || !seat) return;
    bids.currNum -= 1;
    Core.data.save();
    this.refreshAuctionBtn();
    this.#bidding.bid();
    this.hearBid(lot, seat.id);
  }

  #refill(bids: number): void {
    Core.data.set(DATA_NAME.auctionNumData, { value: { currNum: bids, maxNum: bids } });
  }

  #isCurrent(lot: Lot): boolean {
    return this.node.isValid && !this.bOnClose && this.#bidding.lot === lot;
  }

  #openDialog(path: string, lot: Lot): Promise<ComponentBase | null> {
    return Core.ui.openPage(LAYER.DIALOG_LAYER, path, { about: lot, isWanted: () => this.#isCurrent(lot) });
  }

  #lookedAt(lot: Lot): void {
    if (!this.#isCurrent(lot) || !lot.isOnShow || lot.isKnockedDown) return;
    this.#allowBids(true);
    this.#bidding.lookedAt(lot);
  }

  #allowBids(isAllowed: boolean): void {
    this.rc.get("auctionBtn", Button).interactable = isAllowed;
  }

  async #openResult(lot: Lot): Promise<void> {
    const { isNpcItem, basePrice, price, itemData } = lot;
    const data: AuctionResult = {
      bNpcItem: isNpcItem,
      currItemTotalPrice: basePrice,
      currAuctionPrice: price,
      itemData,
    };
    const page = await this.#openDialog(UI_PATH.AuctionResultPage, lot);
    const closeCb = () => this.#isCurrent(lot) && this.#startLot(lot.orderId + 1);
    if (page) page.init({ data, closeCb });
    else closeCb();
  }

  /** Sells an item of the player to another bidder. */
  #sell({ itemData: { itemId, itemUUID }, price }: Lot): void {
    const flyFromNode = this.#leader?.node;
    Core.data.subItem(itemId, {
      itemUUID,
      succCb: () => Core.coin.modify(COIN_TYPE.gold, price, { flyFromNode }),
    });
  }

  /** Reminds the player that a bid is still possible. */
  #inviteBid(): void {
    const { node, interactable } = this.rc.get("auctionBtn", Button);
    if (!interactable) return;
    this.#seats.find(({ bSelf }) => bSelf)?.fidget(0);
    stopTweens(node);
    tween(node).to(0.12, scaled(1.07)).to(0.3, scaled(1), { easing: ease.backOut }).repeat(2).start();
  }

  #lead(seat?: AuctionNpcItem): void {
    this.#leader?.showLead(false);
    this.#leader = seat;
    seat?.showLead(true);
  }
}

const inColour = (gold: number, colour: string) => `[color=${colour}]${Util.formatNumUnit(gold)}[/color]`;

/** The current price: green up to the market price, red above it. */
const priceOf = ({ price, basePrice }: Lot) => inColour(price, price <= basePrice ? GAIN : LOSS);

/** Replaces each "%s" of a text by the next word. */
const filled = (line: "FirstNPCTalk" | "AfterNPCTalk", ...words: string[]) =>
  words.reduce((text, word) => text.replace("%s", () => word), Core.config.getAuctionSetConfig(line));
