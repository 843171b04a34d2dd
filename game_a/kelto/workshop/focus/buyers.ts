import { clock } from "#engine/time";
import type { UiObject } from "#engine/ui";
import { Vq } from "../../../framework";
import { type EditBuyerOffer, getGold, KeltoData } from "../../record";
import { CustomerView } from "../../screens/customer-view";
import { celebrateSale } from "../../screens/sale-burst";
import { clearStoneMaskTexture } from "../../store";
import { EDIT_BUYER_TICK_MS } from "../../tuning";
import { watchVideo } from "../../video";
import { WindowAuction } from "../../windows/window-auction";
import { WORK_SLOT_SCALE } from "../glide";
import type { Focus } from "./focus";
import { OfferRule } from "./offer-rule";

const TAG = "[EditView:Focus]";
const QUESTION = "有买家出价[color=#cd5801]{price=9999}[/color]购买这块原石,同意吗？";
/** Gap between the prices and the buyer's card. */
const CARD_GAP = 8;
/** As a fraction of the slot's width. */
const STONE_RADIUS = 0.4;

/** The two ways to sell the stone on the workbench before it is carved: to a visiting buyer, or at auction. */
export class Buyers {
  readonly #rule = new OfferRule();
  readonly #timer = clock.every(EDIT_BUYER_TICK_MS, () => this.#tick());

  constructor(private readonly focus: Focus) {
    focus.page.m_auction.onClick(this.#auction, this);
  }

  stop(): void {
    clock.cancel(this.#timer);
    this.focus.page.m_auction.off("click", this.#auction, this);
    this.#dismissBuyer();
  }

  #tick(): void {
    const { focus } = this;
    if (focus.popup || !focus.isOpen) return;
    const { fillRate } = focus.mask;
    const offer = this.#rule.draw(focus.value, fillRate);
    if (!offer) return;
    focus.painting.release();
    // Ending the interrupted stroke may have finished the stone.
    if (!focus.isOpen) return;
    console.log(`${TAG} 开窗买家上门 customer=${offer.customerId} price=${offer.price} fill=${fillRate.toFixed(2)}`);
    this.#ask(offer);
  }

  #ask({ customerId, price }: EditBuyerOffer): void {
    const { gcom, data } = this.focus.slot;
    const prices = this.focus.page.m_pricing;
    const findTarget = () => middleOf(gcom);
    const middle = findTarget();
    this.focus.popup = "buyer";
    CustomerView.show({
      text: QUESTION,
      price,
      customerId,
      handTargetX: middle.x,
      handTargetY: middle.y,
      findTarget,
      radius: STONE_RADIUS * gcom.width * gcom.scaleX * WORK_SLOT_SCALE,
      below: prices.toRoot({ x: 0, y: prices.height + CARD_GAP }).y,
      interruptsStroke: true,
      dimming: 0.3,
      adPoint: price > data.price / 2 && !Vq.isGM ? "买家" : null,
      onYes: () => {
        console.log(`${TAG} 买家成交 ${price}`);
        this.#sell(price);
      },
      onNo: () => {
        console.log(`${TAG} 买家拒绝`);
        this.#dismissBuyer();
      },
    });
  }

  #dismissBuyer(): void {
    if (this.focus.popup !== "buyer") return;
    CustomerView.hide();
    this.#rule.pause();
    this.focus.popup = null;
  }

  /** Sets the flag before the video starts, so that no buyer appears in the meantime. */
  async #auction(): Promise<void> {
    const { focus } = this;
    if (focus.popup || !focus.isOpen) return;
    focus.popup = "auction";
    try {
      if (!(await watchVideo("竞价"))) return;
      const { pricing } = await WindowAuction.showWithArg({ pricing: 0, currentValue: focus.value });
      if (pricing > 0) this.#sell(pricing);
    } finally {
      focus.popup = null;
    }
  }

  #sell(price: number): void {
    const { page, slot, isOpen } = this.focus;
    const { stock } = KeltoData.inst;
    if (!isOpen || !stock.includes(slot.data)) return;
    stock.splice(stock.indexOf(slot.data), 1);
    clearStoneMaskTexture(slot.data);
    celebrateSale(middleOf(slot.gcom), price);
    getGold(price);
    page.enterShow();
  }
}

/** In the space of the UI root. */
const middleOf = (object: UiObject) => object.toRoot({ x: object.width / 2, y: object.height / 2 });
