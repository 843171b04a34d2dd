/*
 * Connects the stall page to the record and to the sales that run on it. On entry the record is
 * tidied and its customers are updated, then the stall is laid out from it and sales open; on exit
 * sales close before the stall is cleared. `Sales` receives the view itself as its floor and reads
 * the state of the page through it. The customer button leads to a window that can raise the cap
 * of customers.
 */
import { UiRoot } from "#engine/ui";
import { ViewManager } from "../../ui";
import { Kelto } from "../../ui/bindings";
import { pagePerfMark } from "../debug/page-perf";
import {
  bootstrapSellCustomers,
  ensureSellJadeDisplayLocs,
  getSellCustomerArrivedToday,
  getSellCustomerCap,
  incSellCustomerCap,
  KeltoData,
  pruneStaleSellCustomers,
  refreshSellCustomerBids,
  tryRefreshSellCustomers,
} from "../record";
import { Sales, type SalesFloor, Stall } from "../stall";
import { WindowMoreCustomer } from "../windows/window-more-customer";
import { HomeView } from "./home-view";
import { nudge } from "./nudge";

/**
 * Seconds between finding the stall empty and hinting at the buy tab.
 */
const BARE_SECONDS = 1.2;
/** How far the tab of the present page rises above the others. */
const CHOSEN_TAB_RISES = 20;

/** The stall, where customers buy the finished carvings. */
@ViewManager
export class SellView extends Kelto.UI_Market implements SalesFloor {
  stall!: Stall;

  readonly #sales = new Sales(this);

  /**
   * True while a carving is being handled or a window is open. Without a UI root, no window counts
   * as open.
   */
  get isBusy(): boolean {
    return this.stall.isHandled || Boolean(UiRoot.current?.topWindow);
  }

  /**
   * The height, in root space, of a point 20 above the sell button's origin, which leaves room for
   * the risen tab. Without a home view the page's own height serves.
   */
  get foot(): number {
    return HomeView.inst?.m_sell_btn.toRoot({ x: 0, y: -CHOSEN_TAB_RISES }).y ?? this.height;
  }

  override onConstruct(): void {
    super.onConstruct();
    this.stall = new Stall(this.m_slots, this.getChildByName("_within"), () => this.#sales.presentSoon());
    this.m_customer.onClick(() => this.#offerOneMore());
  }

  /**
   * The order matters: broken entries go first, so that the later steps and the layout don't meet
   * them, and sales open last, when the stall and the customer count are in place.
   */
  onEnter(): void {
    pagePerfMark("SellView.onEnter");
    dropBrokenJades();
    pagePerfMark("SellView.purge");
    bootstrapSellCustomers();
    pruneStaleSellCustomers();
    refreshSellCustomerBids();
    ensureSellJadeDisplayLocs();
    pagePerfMark("SellView.customers");
    this.stall.layOut();
    pagePerfMark("SellView.respawn", `slots=${this.stall.count}`);
    this.countCustomers();
    this.#sales.open();
  }

  onExit(): void {
    this.#sales.close();
    this.stall.clear();
    this.m_customer.m_customer_count.text = "";
  }

  /**
   * Also shows the prints of an empty stall. The hint is only scheduled here; `pointToStones`
   * checks after the wait whether the player is still on this page and has stones to buy.
   */
  countCustomers(): void {
    this.m_customer.m_customer_count.text = `${getSellCustomerArrivedToday()}/${getSellCustomerCap()}`;
    const isEmpty = KeltoData.inst.sell.length === 0;
    this.getChildByName("_prints")!.visible = isEmpty;
    if (isEmpty) void this.delay(BARE_SECONDS, pointToStones);
  }

  /**
   * The cap rises before the refresh, so that the refresh already works with the new one. Closing
   * the window without `ok` changes nothing.
   */
  async #offerOneMore(): Promise<void> {
    const { ok } = await WindowMoreCustomer.showWithArg({ ok: false });
    if (!ok) return;
    incSellCustomerCap();
    tryRefreshSellCustomers();
    this.countCustomers();
    this.#sales.presentNext();
  }
}

/** On an empty stall there is nothing to do, so this points to the tab where stones are bought. */
function pointToStones(): void {
  const home = HomeView.inst;
  if (home?.m_state.selectedPage === "sell" && KeltoData.inst.buy.length > 0) nudge(home.m_buy_btn);
}

/**
 * Keeps only carvings that have both a stone and a type. With five entries, one of them without a
 * type, four stay, the warning says 1 and the record is saved.
 */
function dropBrokenJades(): void {
  const record = KeltoData.inst;
  const whole = record.sell.filter(({ stone, type }) => stone && type);
  // Filtering can only shorten the list, so an equal length means that nothing was dropped and no
  // save is needed.
  if (whole.length === record.sell.length) return;
  console.warn(`[SellView] 清理无效玉器 ${record.sell.length - whole.length}`);
  record.sell = whole;
  KeltoData.save();
}
