import { page as webPage } from "#engine/page";
import type { UiObject } from "#engine/ui";
import { EventMessage, GM_SP_EDITION, Vq } from "../../framework";
import { ViewManager } from "../../ui";
import { Kelto } from "../../ui/bindings";
import { playAudio } from "../audio";
import { MakeMode } from "../carving";
import { pagePerfBegin, pagePerfMark, pagePerfWhenVisible } from "../debug";
import { KeltoData } from "../record";
import { Guide, GuideStep } from "../screens/guide";
import { HomeView } from "../screens/home-view";
import { refuse } from "../screens/nudge";
import type { StoneSlot } from "../slot";
import { MAKE_PRICING_THROTTLE_MS } from "../tuning";
import { Bench } from "./bench";
import { EndButton } from "./end-button";
import { Focus } from "./focus/focus";
import { duringGlide } from "./glide";
import { PricePanel } from "./price-panel";
import { Table } from "./table";
import { Throttle } from "./throttle";
import type { Carving, Workshop, WorkshopState } from "./workshop";

const TALL_SCREEN = 1.8;
const PRICES_ABOVE_SLOT = 250;
const TAPS_THAT_SKIN = 10;

/**
 * The workshop. It has three states: the stones on the table (show), scraping one stone (focus), and placing carvings
 * on a skinned stone (make).
 */
@ViewManager
export class EditView extends Kelto.UI_Workshop implements Workshop {
  state: WorkshopState = "show";

  #table!: Table;
  #bench!: Bench;
  #prices!: PricePanel;
  #endButton!: EndButton;
  #carving!: Carving;
  /** Exists while an unskinned stone lies on the workbench. */
  #focus: Focus | null = null;
  #panelTaps = 0;
  readonly #makePricing = new Throttle(MAKE_PRICING_THROTTLE_MS, () => this.#showPrice(this.#carving.price));

  get activeSlot(): StoneSlot | null {
    return this.#bench.slot;
  }

  get zoom(): number {
    return this.#bench.zoom;
  }

  override onConstruct(): void {
    super.onConstruct();
    this.#table = new Table(this, (slot) => this.#onStoneTap(slot));
    this.#bench = new Bench(this, (ratio) => this.#onZoomed(ratio));
    this.#prices = new PricePanel(this.m_pricing, this.m_pricing_sp);
    this.#endButton = new EndButton(this.m_end, () => this.#clearTable());
    this.#carving = new MakeMode(this);
    this.#bindControls();
    this.#fitEdition();
    Vq.message.on(EventMessage.GAME_EXIT, this.#saveWork, this);
    this.node.once("destroyed", () => {
      Vq.message.off(EventMessage.GAME_EXIT, this.#saveWork, this);
      this.#leaveState();
    });
    webPage.setGlobal("editview", this);
  }

  // Used by the home view and the tutorial

  onEnter(): void {
    pagePerfMark("EditView.onEnter→show 开始");
    this.enterShow();
  }

  /** Saves the scraped windows and stops all timers. */
  async flushBeforePageExit(): Promise<void> {
    this.#leaveState();
  }

  onExit(): void {
    this.#table.detach();
    this.#endButton.rest();
    showHomeBars(true);
  }

  get guideWorkshopState(): WorkshopState {
    return this.state;
  }

  getGuideStockGcom(): UiObject | null {
    const slot = this.#table.slotOf(KeltoData.inst.stock.find(({ sent }) => !sent));
    return slot?.gcom.parent && slot.stoneNode.isValid ? slot.gcom : null;
  }

  getGuideJadeListItem(): UiObject | null {
    return this.m_jade_list.m_jade_list.children[0] ?? null;
  }

  // The states

  isWorkingOn(slot: StoneSlot, state: WorkshopState): boolean {
    return this.activeSlot === slot && this.state === state;
  }

  enterShow(): void {
    pagePerfMark("exitCurrentState 开始");
    this.#leaveState();
    pagePerfMark("exitCurrentState 完成");
    this.#setState("show");
    this.#table.layOut();
    this.#endButton.wake();
    Guide.scheduleRefresh();
  }

  #enterFocus(slot: StoneSlot): void {
    const { seed, mask } = slot.data;
    pagePerfBegin("edit.focus", `seed=${seed}`);
    console.log(`[EditView:Focus] enter seed=${seed} mask=${mask ?? "-"}`);
    this.#putOnBench(slot, "focus");
    Guide.updateStep(GuideStep.pickStone);
    if (slot.stoneComp?.mask) this.#focus = new Focus(this, slot, slot.stoneComp, slot.stoneComp.mask);
    else console.warn("[EditView:Focus] stoneComp 缺失");
  }

  enterMake(slot: StoneSlot): void {
    pagePerfBegin("edit.make", `seed=${slot.data.seed}`);
    this.#leaveState();
    console.log(`[EditView:Make] enter seed=${slot.data.seed}`);
    this.#putOnBench(slot, "make");
    this.#carving.enter(slot);
  }

  #putOnBench(slot: StoneSlot, state: WorkshopState): void {
    if (this.state === "focus") this.#prices.celebrateLastValue();
    else this.#prices.reset(slot.data.price, state === "make");
    this.#bench.take(slot);
    this.#setState(state);
    this.#endButton.rest();
    pagePerfMark(state === "focus" ? "focus 摆位完成" : "make 原石摆位");
    pagePerfWhenVisible(`${state} 原石`, slot.gcom, slot.stoneNode);
  }

  /** Fully synchronous, including saving, so that nothing can happen between two states. */
  #leaveState(): void {
    if (this.activeSlot && this.state === "make") this.#carving.exit();
    this.#focus?.leave();
    this.#focus = null;
    this.#makePricing.cancel();
    this.#bench.slot = null;
  }

  /** Called when the page is hidden. */
  #saveWork(): void {
    this.#focus?.save("hidden");
    if (this.activeSlot && this.state === "make") this.#carving.store();
  }

  #setState(state: WorkshopState): void {
    this.state = state;
    this.m_state.select(state);
    showHomeBars(state === "show");
  }

  #clearTable(): void {
    this.#leaveState();
    this.#table.clear();
    this.#setState("show");
  }

  // Prices

  refreshPricing(): void {
    if (this.state === "make") this.#makePricing.request();
    else this.#showPrice(this.#focus?.value ?? 0);
  }

  #showPrice(worth: number): void {
    if (this.activeSlot) this.#prices.show(Math.round(worth));
  }

  // Input

  #bindControls(): void {
    const { m_withZoom, m_withSize } = this;
    this.m_work_done.onClick(() => this.enterShow());
    this.m_work_done_2.onClick(() => this.enterShow());
    this.m_pricing.onClick(() => this.#onPanelTap());
    this.m_show_slot.on("drag-end", () => Guide.scheduleRefresh(0));
    this.m_withList.on("changed", ({ selectedBool }) => this.#onListMoves(selectedBool));
    m_withZoom.on("changed", () => m_withZoom.selectedBool && m_withSize.select(false));
    m_withSize.on("changed", () => m_withSize.selectedBool && m_withZoom.select(false));
  }

  #fitEdition(): void {
    this.m_is_sp.select(GM_SP_EDITION);
    this.m_slider_size.visible = this.m_slider_zoom.visible = GM_SP_EDITION;
    if (!Vq.isGM) return;
    const { width, height } = webPage.size;
    if (height / width > TALL_SCREEN) this.m_pricing.y = this.m_work_slot.y - PRICES_ABOVE_SLOT;
    this.m_auction.visible = false;
    this.m_work_done.x = (this.width - this.m_work_done.width) / 2;
  }

  #onStoneTap(slot: StoneSlot): void {
    const { skinned, sent } = slot.data;
    if (sent) {
      refuse(slot.gcom);
      return;
    }
    console.log(`[EditView:Show] 点击 stone skinned=${skinned} sent=${sent}`);
    if (skinned) this.enterMake(slot);
    else this.#enterFocus(slot);
  }

  #onZoomed(ratio: number): void {
    this.#focus?.brush.fitPointer();
    if (this.state === "make") this.#carving.zoomed(ratio);
  }

  #onListMoves(opens: boolean): void {
    playAudio(opens ? "TXkai" : "TXguan");
    Guide.scheduleRefresh();
    duringGlide(this, () => this.activeSlot && this.#onZoomed(1));
  }

  #onPanelTap(): void {
    this.#panelTaps = this.#focus ? this.#panelTaps + 1 : 0;
    if (this.#panelTaps < TAPS_THAT_SKIN) return;
    this.#panelTaps = 0;
    console.log("[EditView:Focus] cheat: 10 clicks → 强制 skinned");
    this.#focus?.skin();
  }
}

function showHomeBars(shown: boolean): void {
  const home = HomeView.inst;
  if (!home) return;
  home.m_withTop.select(shown);
  home.m_withMenu.select(shown);
}
