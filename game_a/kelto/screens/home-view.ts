import { firstScreen } from "#engine/assets";
import { clock } from "#engine/time";
import { ViewManager } from "../../ui";
import { Kelto } from "../../ui/bindings";
import { nextFrame } from "../../util";
import { playVoice } from "../audio";
import {
  bootstrapSellCustomers,
  getSellCustomerQueue,
  hasPendingSellCustomers,
  tryRefreshSellCustomers,
} from "../record";
import { SELL_CUSTOMER_REFRESH_INTERVAL_MS } from "../tuning";
import { WindowHelp } from "../windows/window-help";
import { WindowSettings } from "../windows/window-settings";
import type { EditView } from "../workshop";
import type { BuyView } from "./buy-view";
import { Guide, GuideStep } from "./guide";
import { Header } from "./header";
import { type HomeViewPage, type PageHost, PageSwitcher, type PageView } from "./page-switcher";
import type { SellView } from "./sell-view";

/** Delay before the other pages' images are decoded, which would make the first stones' animation stutter. */
const STONES_LAID_MS = 350;

/** The shop's main view: header, tabs, and one of the four pages at a time. */
@ViewManager
export class HomeView extends Kelto.UI_Home implements PageHost {
  declare static inst: HomeView | undefined;

  declare m_buy: BuyView;
  declare m_edit: EditView;
  declare m_sell: SellView;

  readonly #switcher = new PageSwitcher(this);

  override onConstruct(): void {
    super.onConstruct();
    this.m_sellTip.onClick(() => this.#showSellTip(false));
    bootstrapSellCustomers();
    this.#showSellTip();
    clock.every(SELL_CUSTOMER_REFRESH_INTERVAL_MS, () => this.#letCustomerIn());
    new Header(this);
    this.on("size-changed", () => Guide.scheduleRefresh());
    this.m_state.on("changed", () => this.#onPageShown());
    this.m_settings.onClick(() => this.#openSettings());
    this.m_help.onClick(() => WindowHelp.show());
    void nextFrame(() => Guide.onHomeReady());
  }

  /** Returns immediately; the page is shown later. */
  changePage(page: HomeViewPage): void {
    this.#switcher.request(page);
  }

  getPageView(page: HomeViewPage): PageView | null {
    return { buy: this.m_buy, edit: this.m_edit, sell: this.m_sell, intro: null }[page] ?? null;
  }

  showPage(page: HomeViewPage): void {
    this.m_state.selectedPage = page;
  }

  onPageEntered(page: HomeViewPage): void {
    if (firstScreen.isAwaited) clock.after(STONES_LAID_MS, () => firstScreen.reached());
    this.#showSellTip();
    if (page === "edit") Guide.updateStep(GuideStep.openWorkshop);
    Guide.scheduleRefresh();
  }

  #onPageShown(): void {
    playVoice("drawer", { volume: 0.6 });
    this.changePage(this.m_state.selectedPage);
  }

  #showSellTip(shown = this.m_state.selectedPage !== "sell" && hasPendingSellCustomers()): void {
    this.m_sellTip.visible = shown;
  }

  #letCustomerIn(): void {
    const count = tryRefreshSellCustomers();
    if (count > 0) console.log(`[HomeView] 玉器顾客刷新 +${count} pending=${getSellCustomerQueue().length}`);
    this.#showSellTip();
  }

  async #openSettings(): Promise<void> {
    const { back } = await WindowSettings.showWithArg({ back: false });
    if (back) this.changePage("intro");
  }
}

Guide.findView = () => HomeView.inst;
