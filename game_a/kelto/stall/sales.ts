import { clock, type PageTimer } from "#engine/time";
import {
  calcSellBidForJade,
  findSellCustomerForJade,
  getSellCustomerQueue,
  isSameSellJade,
  KeltoData,
  onSellCustomerHandled,
  recordSellCustomerShown,
  refreshSellCustomerBids,
  rollRandomCustomer,
  type SellCustomerEntry,
  type SellJadeData,
  sellJadeAt,
} from "../record";
import { CustomerView } from "../screens/customer-view";
import { celebrateSale } from "../screens/sale-burst";
import { SELL_CUSTOMER_REFRESH_AFTER_SELL_SEC, SELL_CUSTOMER_REFRESH_INTERVAL_MS } from "../tuning";
import type { Stall } from "./stall";

export interface SalesFloor {
  readonly stall: Pick<Stall, "spotOf" | "highlight" | "animateLeaving">;
  /** True while the player is dragging something: customers wait. */
  readonly isBusy: boolean;
  /** The y above which a question may cover the page, in the space of the UI root. The tabs below stay usable. */
  readonly foot: number;
  countCustomers(): void;
  delay(seconds: number, then: () => unknown): unknown;
}

const QUESTION = "买家出价[color=#cd5801]{price=9999}[/color]购买这块玉器,同意吗？";
const SECONDS_UNTIL = { first: 0.2, next: 0.15, askedAgain: 0.5 };

/** Shows the waiting customers' offers one after the other, while the stall is open. */
export class Sales {
  #isAsking = false;
  /** Set while the stall is open. */
  #poll: PageTimer | null = null;
  #rebid: PageTimer | null = null;

  constructor(private readonly floor: SalesFloor) {}

  open(): void {
    this.close();
    this.#poll = clock.every(SELL_CUSTOMER_REFRESH_INTERVAL_MS, () => this.presentNext());
    this.presentSoon();
  }

  /** A customer whose question was not answered stays first in the queue. */
  close(): void {
    clock.cancel(this.#poll);
    clock.cancel(this.#rebid);
    this.#poll = this.#rebid = null;
    this.#endQuestion();
  }

  /** Call it also when another carving has appeared: its customer may have been waiting for it. */
  presentSoon(): void {
    this.#presentIn(SECONDS_UNTIL.first);
  }

  /** Shows the offer of the customer who has waited longest and whose carving is visible. */
  presentNext(): void {
    if (!this.#poll || this.#isAsking) return;
    if (this.floor.isBusy) {
      this.#presentIn(SECONDS_UNTIL.askedAgain);
      return;
    }
    refreshSellCustomerBids();
    for (const customer of getSellCustomerQueue()) {
      const jade = KeltoData.inst.sell.find((jade) => isSameSellJade(jade, customer.jade));
      if (jade && this.#ask(customer, jade)) return;
    }
  }

  #presentIn(seconds: number): void {
    this.floor.delay(seconds, () => this.presentNext());
  }

  #ask(customer: SellCustomerEntry, jade: SellJadeData): boolean {
    const spot = this.floor.stall.spotOf(jade);
    if (!spot) return false;
    // Copied, since another customer may take this place in the queue before the player answers.
    const { bid, customerId } = customer;
    this.#isAsking = true;
    recordSellCustomerShown(customer);
    this.floor.stall.highlight(jade);
    this.floor.countCustomers();
    CustomerView.show({
      text: QUESTION,
      price: bid,
      handTargetX: spot.x,
      handTargetY: spot.y,
      findTarget: () => this.floor.stall.spotOf(jade),
      findFoot: () => this.floor.foot,
      radius: spot.radius,
      customerId,
      onYes: () => this.#answer(jade, customerId, bid),
      onNo: () => this.#answer(jade, customerId, null),
    });
    return true;
  }

  #answer(jade: SellJadeData, customerId: number, soldFor: number | null): void {
    onSellCustomerHandled(jade);
    if (soldFor !== null) this.#sell(jade, soldFor);
    this.floor.stall.animateLeaving(jade, customerId, soldFor !== null);
    this.#endQuestion();
    this.floor.countCustomers();
    this.#presentIn(SECONDS_UNTIL.next);
  }

  #sell(jade: SellJadeData, price: number): void {
    const { sell } = KeltoData.inst;
    const spot = this.floor.stall.spotOf(jade);
    if (spot) celebrateSale(spot, price);
    sellJadeAt(sell.indexOf(jade), price);
    clock.cancel(this.#rebid);
    if (sell.length === 0) return;
    this.#rebid = clock.after(SELL_CUSTOMER_REFRESH_AFTER_SELL_SEC * 1000, () => this.#replaceCustomers());
  }

  /** Some time after a sale, the waiting customers are replaced by others with new bids. */
  #replaceCustomers(): void {
    let count = 0;
    for (const jade of KeltoData.inst.sell) {
      const entry = this.floor.stall.spotOf(jade) && findSellCustomerForJade(jade);
      const other = entry && rollRandomCustomer();
      if (!entry || !other) continue;
      Object.assign(entry, { customerId: other.id, bid: calcSellBidForJade(jade, other.id) });
      count++;
    }
    console.log(`[SellView] 刷新出价 ${count}`);
    this.floor.countCustomers();
  }

  #endQuestion(): void {
    this.#isAsking = false;
    this.floor.stall.highlight(null);
    CustomerView.hide();
  }
}
