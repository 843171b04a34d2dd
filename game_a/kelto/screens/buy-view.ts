import type { Point } from "#engine/math";
import type { UiComponent, UiObject } from "#engine/ui";
import { ViewManager } from "../../ui";
import { Kelto } from "../../ui/bindings";
import { pagePerfMark, pagePerfWhenVisible } from "../debug/page-perf";
import { KeltoGame } from "../kelto-game";
import { buyOpenHoleCounts, KeltoData, moveToStock } from "../record";
import { awaitStoneMaskBake, createStoneSlot, dropIn, flyAway, keepWithin, type StoneSlot } from "../slot";
import type { StockStoneData } from "../store";
import { PayGold } from "../windows/window-no-money";
import { CustomerView } from "./customer-view";
import { rollFreeSpot } from "./free-spot";
import { Guide, GuideStep } from "./guide";
import { diagnoseOpenHoleBake } from "./slit-check";

const QUESTION = "你要[color=#cd5801]{price=9999}[/color]购买这块原石吗?";

/** The counter with the day's offer. */
@ViewManager
export class BuyView extends Kelto.UI_Purchase {
  /** Kept while another page is shown, so that each stone is created only once. */
  readonly #slots = new Map<StockStoneData, StoneSlot>();
  #isBuying = false;

  override onConstruct(): void {
    super.onConstruct();
    this.m_stones.on("size-changed", () => this.m_stones.children.length > 0 && this.#layAll());
    // Moves the tutorial's paw to the stone's new place.
    this.on("drag-end", () => Guide.scheduleRefresh(0));
  }

  onEnter(): void {
    pagePerfMark("BuyView.onEnter");
    CustomerView.hide();
    this.#syncStones();
    this.#updateCushionHint();
    Guide.scheduleRefresh();
  }

  onExit(): void {
    for (const slot of this.#slots.values()) slot.detach();
    CustomerView.hide();
  }

  getGuideStoneGcom(): UiComponent | null {
    const gcom = this.#slots.get(KeltoData.inst.buy[0])?.gcom;
    return gcom?.parent ? gcom : null;
  }

  /** The area in which the middle of a stone may lie. */
  get #counter(): UiObject {
    return this.getChildByName("_counter")!;
  }

  #syncStones(): void {
    const { buy } = KeltoData.inst;
    if (!KeltoGame.inst?.stonePrefab) {
      console.warn("[BuyView] stonePrefab 未绑定");
      return;
    }
    for (const [stone, slot] of this.#slots) {
      if (buy.includes(stone)) continue;
      this.#slots.delete(stone);
      slot.dispose();
    }
    const reused = this.#slots.size;
    for (const [at, stone] of buy.entries())
      if (!this.#slots.has(stone)) this.#createSlot(stone, buyOpenHoleCounts[at]);
    this.#layAll();
    for (const [at, stone] of buy.entries()) {
      const slot = this.#slots.get(stone);
      if (!slot) continue;
      dropIn(slot, at);
      pagePerfWhenVisible(stone.seed, slot.gcom, slot.stoneNode);
    }
    pagePerfMark("BuyView.sync", `new=${this.#slots.size - reused} reused=${reused} total=${this.#slots.size}`);
  }

  /** Draws lower stones first, so that none of them covers the price tag below the stone above it. */
  #stackUpwards(): void {
    const laid = [...this.#slots.values()].map(({ gcom }) => gcom);
    for (const gcom of laid.sort((one, other) => other.y - one.y)) this.m_stones.addChild(gcom);
  }

  #createSlot(stone: StockStoneData, openHoles = 0): void {
    const slot = createStoneSlot(this.m_stones, KeltoGame.inst?.stonePrefab, stone, {
      openHoles,
      decoration: "price",
      onClick: (slot) => this.#ask(slot),
      within: this.#counter,
    });
    if (!slot) return;
    this.#slots.set(stone, slot);
    if (openHoles > 0) diagnoseOpenHoleBake(slot, openHoles);
  }

  /** Positions all stones. Also called when the height changes, as when the browser's address bar appears. */
  #layAll(): void {
    const { buy } = KeltoData.inst;
    this.#followHeight();
    for (const [at, stone] of buy.entries()) {
      const gcom = this.#slots.get(stone)?.gcom;
      if (!gcom) continue;
      if (stone.x === undefined || stone.y === undefined) {
        Object.assign(
          stone,
          at === buy.length - 1
            ? this.#centredOnCushion(gcom)
            : rollFreeSpot(this.#amongStones(this.m_normal_slot), gcom, buy),
        );
        KeltoData.save();
      }
      this.m_stones.addChild(gcom).setPosition(stone.x!, stone.y!);
      keepWithin(gcom, this.#counter);
    }
    this.#stackUpwards();
  }

  /** Moves stored positions in proportion to the page's present height. */
  #followHeight(): void {
    const record = KeltoData.inst;
    const before = record.counter;
    const now = { top: Math.round(this.#counter.y), cushion: Math.round(this.m_ad_slot.y) };
    if (now.top === before.top && now.cushion === before.cushion) return;
    record.counter = now;
    KeltoData.save();
    const stretch = (now.cushion - now.top) / (before.cushion - before.top);
    if (!(stretch > 0 && stretch < Infinity)) return;
    for (const [stone, { gcom }] of this.#slots) {
      const middle = (this.m_ad_slot.height - gcom.height) / 2;
      if (stone.y !== undefined) stone.y = now.top + (stone.y - middle - before.top) * stretch + middle;
    }
  }

  #centredOnCushion({ width, height }: UiComponent): Point {
    const cushion = this.#amongStones(this.m_ad_slot);
    return { x: cushion.x + (cushion.width - width) / 2, y: cushion.y + (cushion.height - height) / 2 };
  }

  /** An area of the page in the space of the stones, which stay in the middle of a wide page. */
  #amongStones({ x, y, width, height }: UiObject) {
    return { x: x - this.m_stones.x, y, width, height };
  }

  /** The cushion doesn't glitter while the tutorial's paw points at another stone. */
  #updateCushionHint(): void {
    const hasGift = KeltoData.inst.buy.some(({ price }) => price === 0);
    (hasGift && Guide.step !== GuideStep.tapOffer ? this.m_show_hand : this.m_hide_hand).play();
  }

  #ask(slot: StoneSlot): void {
    const { gcom, data } = slot;
    Guide.updateStep(GuideStep.tapOffer);
    this.#updateCushionHint();
    const findTarget = () => gcom.toRoot({ x: gcom.width / 2, y: gcom.height / 2 });
    const middle = findTarget();
    CustomerView.show({
      text: QUESTION,
      price: data.price,
      handTargetX: middle.x,
      handTargetY: middle.y,
      findTarget,
      adPoint: data.price === 0 ? "高级" : null,
      onYes: () => this.#confirm(slot),
      onNo: () => CustomerView.hide(),
    });
  }

  async #confirm(slot: StoneSlot): Promise<void> {
    if (this.#isBuying) return;
    this.#isBuying = true;
    try {
      // Wait until the stone's slit is saved before the stone moves to the stock.
      await awaitStoneMaskBake(slot.data);
      if (await PayGold(slot.data.price)) this.#take(slot);
    } finally {
      this.#isBuying = false;
      CustomerView.hide();
    }
  }

  #take(slot: StoneSlot): void {
    moveToStock(slot.data);
    this.#slots.delete(slot.data);
    // Towards the workshop's tab, at the middle of the bottom edge.
    flyAway(slot, { x: this.m_stones.width / 2, y: this.height - 90 });
    this.#updateCushionHint();
    Guide.updateStep(GuideStep.buy);
  }
}
