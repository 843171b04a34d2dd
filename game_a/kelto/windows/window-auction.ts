import { Color, type Point } from "#engine/math";
import { ease, stopTweens, tween } from "#engine/time";
import { WindowBase } from "../../ui";
import { Kelto } from "../../ui/bindings";
import { playAudio } from "../audio";
import { type AuctionBid, rollAuctionBids } from "../record";
import { showHandOf, writeQuestion } from "../screens/customer-view";
import { watchVideo } from "../video";

export interface AuctionArg {
  /** The caller passes 0, and reads the accepted bid here after the window has closed. */
  pricing: number;
  /** The estimated value of the stone. */
  currentValue?: number;
}

const QUESTION = "出价[color=#cd5801]{price=9999}[/color]购买这块原石,同意吗？";
const WAY_OUT = 1200;

/** One of the two customers, with a hand and a card. */
class Bidder {
  price = 0;
  isDismissed = false;

  readonly #homes: Point[];

  constructor(
    readonly hand: Kelto.UI_customer_hand,
    readonly card: Kelto.UI_customer_info,
    /** -1: enters from the left; 1: from the right. */
    readonly side: number,
    readonly wantsVideo: boolean,
  ) {
    this.#homes = [hand, card].map(({ x, y }) => ({ x, y }));
  }

  arrive({ customer, price }: AuctionBid): void {
    const { hand, card } = this;
    const [handHome, cardHome] = this.#homes;
    Object.assign(this, { price, isDismissed: false });
    for (const part of [hand, card]) stopTweens(part);
    showHandOf(hand, customer.id);
    card.m_withAD.selectedBool = this.wantsVideo;
    writeQuestion(card, QUESTION, price);
    card.setPosition(cardHome.x, cardHome.y);
    hand.setPosition(handHome.x + this.side * WAY_OUT, handHome.y);
    tween(hand).to(0.3, { x: handHome.x }, { easing: ease.cubicOut }).start();
  }

  leave(onGone: () => void): void {
    this.isDismissed = true;
    const slide = (part: Kelto.UI_customer_hand | Kelto.UI_customer_info) => {
      stopTweens(part);
      return tween(part).to(0.25, { x: part.x + this.side * WAY_OUT }, { easing: ease.quadIn });
    };
    slide(this.hand).start();
    slide(this.card).call(onGone).start();
  }
}

/** An auction: two customers bid for the stone on the workbench. The higher bid requires watching a video. */
export class WindowAuction extends WindowBase<Kelto.UI_WindowAuction, AuctionArg> {
  static override cls = Kelto.UI_WindowAuction;

  /** Nearly transparent, since the player compares the bids with the stone and its value. */
  override maskColor = new Color(0, 0, 0, 40);

  /** Its parts have already left the screen when it closes, so it needs no closing animation. */
  override withAnim = false;

  #bidders: Bidder[] = [];
  #isRunning = false;

  override onConstruct(): void {
    const { m_hand_1, m_info_1, m_hand_2, m_info_2 } = this.view;
    this.#bidders = [new Bidder(m_hand_1, m_info_1, -1, true), new Bidder(m_hand_2, m_info_2, 1, false)];
    for (const bidder of this.#bidders) {
      bidder.card.m_yes.onClick(() => this.#accept(bidder));
      bidder.card.m_no.onClick(() => this.#dismiss(bidder));
    }
  }

  protected override beforeShow(): void {
    playAudio("UI");
    this.#isRunning = true;
    const bids = rollAuctionBids(this.arg.currentValue ?? 0);
    if (bids) {
      for (const [at, bidder] of this.#bidders.entries()) bidder.arrive(bids[at]);
      return;
    }
    console.warn("[WindowAuction] CustomerConfig 不足 2 人，无法竞价");
    this.arg.pricing = 0;
    this.hideImmediately();
  }

  async #accept(bidder: Bidder): Promise<void> {
    if (bidder.isDismissed) return;
    if (!bidder.wantsVideo || (await watchVideo("竞价"))) this.#end(bidder.price);
  }

  #dismiss(bidder: Bidder): void {
    if (bidder.isDismissed) return;
    bidder.leave(() => this.#bidders.every(({ isDismissed }) => isDismissed) && this.#end(0));
  }

  /** Moves the remaining hands out first: the window's closing would show where the sleeves are cut off. */
  #end(pricing: number): void {
    if (!this.isShowing || this.hiding || !this.#isRunning) return;
    this.arg.pricing = pricing;
    this.#isRunning = false;
    const staying = this.#bidders.filter(({ isDismissed }) => !isDismissed);
    if (staying.length === 0) this.hide();
    for (const [at, bidder] of staying.entries()) bidder.leave(() => at === 0 && this.hide());
  }
}
