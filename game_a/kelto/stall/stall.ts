import { type Point, Rect, Vec2 } from "#engine/math";
import { ease, random, tween } from "#engine/time";
import type { UiComponent, UiObject } from "#engine/ui";
import { Kelto } from "../../ui/bindings";
import { pagePerfWhenVisible } from "../debug/page-perf";
import { KeltoGame } from "../kelto-game";
import { findSellCustomerForJade, KeltoData, type SellJadeData } from "../record";
import { showHandOf } from "../screens/customer-view";
import { boxesOf, findFreePlace } from "./free-place";
import { JadeSlot, radiusOf, roomIn, SLOT } from "./jade-slot";

/** Extra distance between carvings, for their price tags. */
const TAG_ROOM = 60;
/** How far the cloth extends beyond the area of the slots on each side. */
const CLOTH_MARGIN = 40;
/** With more carvings than this the highlights stop moving, since each takes three draw calls. */
const MAX_ANIMATED = 24;
const LEAVING = { way: 1000, seconds: 0.42 };

/** The carvings on the cloth. Their slots are kept while another page is shown, so that each is created only once. */
export class Stall {
  readonly #slots = new Map<SellJadeData, JadeSlot>();

  /**
   * Carvings can be dragged off the cloth, but their middles stay inside `within`. `onLaid` is called for each carving
   * that has appeared.
   */
  constructor(
    private readonly linen: UiComponent,
    private readonly within: UiObject | null,
    private readonly onLaid: () => void,
  ) {
    linen.on("size-changed", () => {
      for (const slot of this.#slots.values()) slot.place();
    });
  }

  get count(): number {
    return this.#slots.size;
  }

  get isHandled(): boolean {
    return [...this.#slots.values()].some(({ isCarried }) => isCarried);
  }

  /** The circle that a carving covers with its tag, in the space of the UI root; null until it has appeared. */
  spotOf(jade: SellJadeData): (Point & { radius: number }) | null {
    const slot = this.#slots.get(jade);
    if (!slot?.isLaid) return null;
    const { x, y } = slot.middle;
    return { x, y, radius: radiusOf(jade) + TAG_ROOM };
  }

  /** Brings the carving that a customer wants to the front and dims the others. Null shows all as usual. */
  highlight(jade: SellJadeData | null): void {
    const wanted = jade && this.#slots.get(jade);
    for (const slot of this.#slots.values()) {
      slot.setRaised(slot === wanted);
      slot.setDimmed(wanted !== null && slot !== wanted);
    }
  }

  /** Places the largest carvings first, since they need the most room, and draws them below the smaller ones. */
  layOut(): void {
    const { sell } = KeltoData.inst;
    for (const [jade, slot] of this.#slots) {
      if (sell.includes(jade)) continue;
      this.#slots.delete(jade);
      slot.gcom.destroy();
    }
    if (sell.length === 0) console.warn("[SellView] 暂无可售玉器：加工后日结才会上架");
    const shown = sell.filter(canBeCut).sort((one, other) => radiusOf(other) - radiusOf(one));
    // Carvings that the player has placed are added first, so that the others avoid them.
    for (const jade of [...shown.filter(wasMoved), ...shown]) if (!this.#slots.has(jade)) this.#build(jade);
    for (const [turn, jade] of shown.entries()) {
      const slot = this.#slots.get(jade);
      void slot?.lay(Math.min(turn, 6)).then(this.onLaid);
      pagePerfWhenVisible(jade.type, slot?.gcom ?? null);
    }
  }

  /** Takes all carvings off the page, and destroys those that are just being carried away. */
  clear(): void {
    for (const slot of this.#slots.values()) slot.gcom.removeFromParent();
    for (const leaving of this.linen.children) leaving.destroy();
  }

  /** The customer's hand moves out of the screen, with the carving if it was bought. */
  animateLeaving(jade: SellJadeData, customerId: number, hasBought: boolean): void {
    const slot = this.#slots.get(jade);
    if (!slot) return;
    const hand = Object.assign(Kelto.UI_customer_hand.createInstance(), { name: "leavingHand" });
    showHandOf(hand, customerId);
    hand.setPosition(slot.gcom.x + SLOT.width / 2, slot.gcom.y + SLOT.height / 2);
    if (hasBought) {
      this.#slots.delete(jade);
      slot.markSold();
    }
    for (const part of hasBought ? [slot.gcom, hand] : [hand]) {
      const reach = part === hand && hasBought ? { shiftX: 80, shiftY: 16 } : {};
      tween(this.linen.addChild(part))
        .to(hasBought ? 0.1 : 0, reach, { easing: ease.sineOut })
        .to(LEAVING.seconds, { x: part.x - LEAVING.way }, { easing: ease.quadIn })
        .call(() => part.destroy())
        .start();
    }
  }

  #build(jade: SellJadeData): void {
    const { jadePrefab, stonePrefab } = KeltoGame.inst ?? {};
    if (!jadePrefab || !stonePrefab) {
      console.warn("[SellView] jadePrefab / stonePrefab 未绑定");
      return;
    }
    const slot = new JadeSlot(this.linen, this.within, jade, { jadePrefab, stonePrefab }, this.#placeFor(jade));
    if (this.#slots.size >= MAX_ANIMATED) slot.stopHighlight();
    this.#slots.set(jade, slot);
  }

  /**
   * Where the player has put it; otherwise the position stored with its customer, or a random one, whichever is free of
   * other carvings and their tags.
   */
  #placeFor(jade: SellJadeData): Point {
    if (wasMoved(jade)) return { x: jade.sellSlotRx!, y: jade.sellSlotRy! };
    const room = roomIn(this.linen);
    const middleAt = ({ x, y }: Point) => new Vec2(x * room.x + SLOT.width / 2, y * room.y + SLOT.height / 2);
    const { width, height } = this.linen;
    const cloth = new Rect(-CLOTH_MARGIN, -CLOTH_MARGIN, width + 2 * CLOTH_MARGIN, height + 2 * CLOTH_MARGIN);
    const taken = [...this.#slots.values()].flatMap((slot) => boxesOf(slot.jade, middleAt(slot.share)));
    const customer = findSellCustomerForJade(jade);
    const first = middleAt({ x: customer?.rx ?? random(), y: customer?.ry ?? random() });
    const { x, y } = findFreePlace(jade, first, cloth, taken);
    return { x: (x - SLOT.width / 2) / room.x, y: (y - SLOT.height / 2) / room.y };
  }
}

const wasMoved = ({ sellSlotRx, sellSlotRy }: SellJadeData) =>
  Number.isFinite(sellSlotRx) && Number.isFinite(sellSlotRy);

function canBeCut({ type, stoneWorld, jadeWorld }: SellJadeData): boolean {
  const isKnown = stoneWorld?.scale > 0 && jadeWorld?.scale > 0;
  if (!isKnown) console.warn(`[SellView] 玉器缺 stoneWorld / jadeWorld type=${type}`);
  return isKnown;
}
