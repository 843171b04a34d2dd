import { Label, Sprite } from "#engine/draw";
import { Skeleton } from "#engine/figures";
import type { Node } from "#engine/node";
import { ease, scaled, stopTweens, tween } from "#engine/time";
import { Button } from "#engine/widgets";
import {
  AUCTION_SET,
  BUILDING_ID,
  COIN_TYPE,
  ComponentBase,
  Core,
  DATA_NAME,
  GameUtil,
  type ItemData,
  LAYER,
  UI_PATH,
  UiMessageMgr,
  Util,
} from "../../core";
import type { AuctionNpcItem } from "./auction-npc-item";
import { AuctionPage1 } from "./auction-page1";
import type { AuctionResult } from "./auction-result-page";
import { Bidding, type Hall } from "./bidding";
import { Lot } from "./lot";

const SEATS = 8;
const CURTAIN_DELAY = 0.5;
const COUNTS = ["一次", "两次", "三次"];
/** How dark the hall gets from call to call. */
const HUSH = [90, 170, 255];

/**
 * The hall: the house's items and then the player's own come under the hammer. `Bidding` tells what happens when; this
 * page shows it, and hands over goods and gold.
 */
export class AuctionPage2 extends ComponentBase implements Hall {
  override buildingId = BUILDING_ID.auction;
  override bCoverScreen = true;

  #bidding = new Bidding(this);
  #seats: AuctionNpcItem[] = [];
  #leader?: AuctionNpcItem;

  override onLoad(): void {
    super.onLoad();
    this.setUiPath(UI_PATH.AuctionPage2);
    this.setCenterManager(UiMessageMgr.Ins);
  }

  override initNode(): void {
    this.rc.get("dialogNd").active = false;
  }

  override initBtnEvent(): void {
    this.rc.get("auctionBtn").on("click", this.auctionBtnEvent, this);
    this.rc.get("nextItemBtn").on("click", this.nextItemBtnEvent, this);
    this.rc.get("checkBtn").on("click", this.checkBtnEvent, this);
    this.rc.get("backBtn").on("click", this.closeBtnEvent, this);
    this.rc.get("roleSkel", Skeleton).onEvent = ({ name }) => name === "knock" && this.#hit();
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
    if (!this.bOnClose) this.#bidding.tick(dt);
  }

  initNpc(): void {
    const faces = Util.randomIntArr(1, SEATS);
    this.#seats = this.rc.get("auctionNpcLayer").children.map((node, index) => {
      const seat = node.getComponent<AuctionNpcItem>("AuctionNpcItem")!;
      seat.init({ data: { spfrId: faces[index] } });
      return seat;
    });
    this.#bidding.seatIds = this.#seats.filter(({ bSelf }) => !bSelf).map(({ id }) => id);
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
      this.#watchAd("补充举牌次数", () => {
        this.#refill(Core.config.getAuctionSetConfig(AUCTION_SET.BannerNum)[1]);
        if (this.node.isValid) this.refreshAuctionBtn();
      });
    }
  }

  /** The item is dropped unsold. */
  nextItemBtnEvent(): void {
    if (this.isForbidBtnClick()) return;
    const { lot } = this.#bidding;
    this.#watchAd("下一件拍卖品", () => {
      GameUtil.addTaskItemAdNum();
      if (lot && !lot.isKnockedDown && this.#isUp(lot)) this.#startLot(lot.orderId + 1);
    });
  }

  checkBtnEvent(): void {
    const { lot } = this.#bidding;
    if (lot && !this.isForbidBtnClick()) this.show(lot);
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
    seat?.showSign();
    this.#lead(seat);
    Core.audio2.playSound("auction/audio/bid");
    this.#speak();
    this.#say(
      Core.config.getAuctionSetConfig(AUCTION_SET.AfterNPCTalk).replace("%s", () => Util.formatNumUnit(lot.price)),
    );
    this.#hush(0);
  }

  call(lot: Lot, count: number): void {
    this.#say(`${Util.formatNumUnit(lot.price)} ${COUNTS[count - 1]}`, true);
    this.#hush(HUSH[count - 1]);
    Core.audio2.playSound("auction/audio/call");
  }

  knockDown(): number {
    this.#say("成交", true);
    this.#allowBids(false);
    this.rc.get("nextItemBtn", Button).interactable = false;
    this.unschedule(this.#rest);
    return this.rc.get("roleSkel", Skeleton).play("play");
  }

  settle(lot: Lot): void {
    this.#rest();
    if (lot.isMine) this.#openResult(lot);
    else {
      if (!lot.isNpcItem) this.#sell(lot);
      this.#startLot(lot.orderId + 1);
    }
  }

  /** The hall closes after the last one. */
  #startLot(orderId: number): void {
    const lot = createLot(orderId);
    const next = this.rc.get("nextItemBtn", Button);
    const { npcAuctionItemTotalNum, selfAuctionItemDataArr } = AuctionPage1.Ins;
    next.node.active = orderId < npcAuctionItemTotalNum + selfAuctionItemDataArr.length;
    next.interactable = true;
    if (!lot) {
      this.closePage();
      return;
    }
    this.#bidding.start(lot);
    this.#lead();
    this.#hush(0);
    this.#present(lot);
    this.refreshAuctionBtn();
  }

  #present({ orderId, price, smallestRaise, itemConfig }: Lot): void {
    const icon = this.rc.get("iconSp", Sprite);
    Util.loadBundleSpFr(icon, `publicRes/img/itemIcon/${itemConfig.Icon}`);
    Util.popAct([icon.node]);
    this.rc.get("taskSignNd").active = GameUtil.isLacking(itemConfig.ItemId);
    const words = [String(orderId), Util.formatNumUnit(price), Util.formatNumUnit(smallestRaise)];
    const pattern: string = Core.config.getAuctionSetConfig(AUCTION_SET.FirstNPCTalk);
    this.#say(words.reduce((line, word) => line.replace("%s", () => word), pattern));
  }

  async #openCurtain(): Promise<void> {
    const [shield, button, talk] = ["pellucid", "auctionBtn", "talkNd"].map((key) => this.rc.get(key));
    const curtain = this.rc.get("curtainSkel", Skeleton);
    shield.active = true;
    button.active = talk.active = false;
    curtain.play("idle1", true);
    if (!(await this.wait(CURTAIN_DELAY))) return;
    Core.audio2.playSound("auction/audio/curtain");
    if (!(await this.wait(curtain.play("play")))) return;
    curtain.play("idle2", true);
    shield.active = false;
    button.active = talk.active = true;
    Util.popAct([button, talk], { delay: 0 });
    this.#speak();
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

  /** The auction waits for the player's return. */
  #watchAd(reason: string, reward: () => void): void {
    const bidding = this.#bidding;
    if (bidding.isPaused) return;
    bidding.isPaused = true;
    const goOn = () => {
      bidding.isPaused = false;
    };
    GameUtil.watchAd(
      reason,
      () => {
        goOn();
        reward();
      },
      goOn,
    );
  }

  #isUp(lot: Lot): boolean {
    return this.node.isValid && !this.bOnClose && this.#bidding.lot === lot;
  }

  #openDialog(path: string, lot: Lot): Promise<ComponentBase | null> {
    return Core.ui.openPage(LAYER.DIALOG_LAYER, path, { about: lot, isWanted: () => this.#isUp(lot) });
  }

  #lookedAt(lot: Lot): void {
    if (!this.#isUp(lot) || !lot.isOnShow || lot.isKnockedDown) return;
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
    const closeCb = () => this.#isUp(lot) && this.#startLot(lot.orderId + 1);
    if (page) page.init({ data, closeCb });
    else closeCb();
  }

  /** An own item goes to another bidder. */
  #sell({ itemData: { itemId, itemUUID }, price }: Lot): void {
    const flyFromNode = this.#leader?.node;
    Core.data.subItem(itemId, {
      itemUUID,
      succCb: () => Core.coin.modify(COIN_TYPE.gold, price, { flyFromNode }),
    });
  }

  #lead(seat?: AuctionNpcItem): void {
    this.#leader?.showLead(false);
    this.#leader = seat;
    seat?.showLead(true);
  }

  #say(words: string, isCalled = false): void {
    const bubble = this.rc.get("dialogNd");
    bubble.active = true;
    this.rc.get("dialogLb", Label).text = words;
    Util.logoScaleAct(bubble, { startScale: isCalled ? 1.3 : 0.85, time: 0.2 });
  }

  #speak(): void {
    const seconds = this.rc.get("roleSkel", Skeleton).play("idle2", true);
    this.unschedule(this.#rest);
    this.scheduleOnce(this.#rest, seconds);
  }

  readonly #rest = (): void => {
    this.rc.get("roleSkel", Skeleton).play("idle1", true);
  };

  #hush(opacity: number): void {
    const dark = this.rc.get("hushNd");
    stopTweens(dark);
    tween(dark).to(0.4, { opacity }).start();
  }

  /** The hammer meets the wood. */
  #hit(): void {
    Core.audio2.playSound("auction/audio/hammer");
    Util.logoScaleAct(this.rc.get("bangNd"), {
      startScale: 0.3,
      time: 0.16,
      completeCb: () => Util.fadeOutAct(this.rc.get("bangNd"), { time: 0.2, initOpacity: 255 }),
    });
    Util.shakeEffectAct(this.rc.get("stageNd"), { duration: 0.18 });
    this.#hush(0);
    this.#leader?.rejoice();
    if (this.#leader) this.#carryTo(this.#leader.node);
  }

  /** What was sold flies to its new owner. */
  #carryTo(seat: Node): void {
    const icon = this.rc.get("iconSp", Sprite);
    const gone = this.rc.get("soldSp", Sprite);
    gone.frame = icon.frame;
    icon.frame = null;
    const { x, y } = Util.convertToNodeSpace(icon.node, gone.node.parent!);
    const to = Util.convertToNodeSpace(seat, gone.node.parent!);
    stopTweens(gone.node);
    gone.node.active = true;
    gone.node.setPosition(x, y);
    gone.node.setScale(1);
    tween(gone.node)
      .to(0.38, { x: to.x, y: to.y, ...scaled(0.3) }, { easing: ease.quadIn })
      .call(() => {
        gone.node.active = false;
      })
      .start();
  }
}

/** Null after the last item. */
function createLot(orderId: number): Lot | null {
  const { npcAuctionItemTotalNum, selfAuctionItemDataArr } = AuctionPage1.Ins;
  const isNpcItem = orderId <= npcAuctionItemTotalNum;
  const itemData = isNpcItem ? drawNpcItem() : selfAuctionItemDataArr[orderId - npcAuctionItemTotalNum - 1];
  const itemConfig = itemData && Core.config.getItem(itemData.itemId);
  return itemConfig ? new Lot(orderId, isNpcItem, itemData, itemConfig) : null;
}

function drawNpcItem(): ItemData | undefined {
  const row = GameUtil.drawAuctionItem();
  return row && { itemId: row.ItemId, itemNum: 1 };
}
