import type { Point } from "#engine/math";
import { ease, random, tween } from "#engine/time";
import type { UiComponent, UiObject } from "#engine/ui";
import { Kelto } from "../../ui/bindings";
import { pagePerfWhenVisible } from "../debug/page-perf";
import { KeltoGame } from "../kelto-game";
import { findSellCustomerForJade, KeltoData, type SellJadeData } from "../record";
import { showHandOf } from "../screens/customer-view";
import { JadeSlot, radiusOf, roomIn, SLOT } from "./jade-slot";

const TRIES = 80;
/** What a price tag takes beyond its carving. */
const TAG_ROOM = 60;
/** From the middle of an outermost slot. */
const HEM = { x: 170, y: 180 };
/** Each carving that glints takes three draws. */
const MOST_GLINTING = 24;
const LEAVING = { way: 1000, seconds: 0.42 };

/** The carvings on the linen. Their slots outlast a visit, so that each is cut once. */
export class Stall {
  readonly #slots = new Map<SellJadeData, JadeSlot>();

  /** A carving can be dragged off the linen, but its middle stays `within`. */
  constructor(
    private readonly linen: UiComponent,
    private readonly within: UiObject | null,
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

  /** What a carving covers with its tag, as the UI root measures it; null for one that isn't shown. */
  spotOf(jade: SellJadeData): (Point & { radius: number }) | null {
    const middle = this.#slots.get(jade)?.middle;
    return middle ? { x: middle.x, y: middle.y, radius: radiusOf(jade) + TAG_ROOM } : null;
  }

  /** The one that a customer wants comes out of the heap, and the others step back; without one, all are as before. */
  singleOut(jade: SellJadeData | null): void {
    const wanted = jade && this.#slots.get(jade);
    if (wanted) this.linen.addChild(wanted.gcom);
    for (const slot of this.#slots.values()) slot.stepBack(wanted !== null && slot !== wanted);
  }

  /** The largest first: it needs the most room, and must cover none. */
  layOut(): void {
    const { sell } = KeltoData.inst;
    for (const [jade, slot] of this.#slots) {
      if (sell.includes(jade)) continue;
      this.#slots.delete(jade);
      slot.gcom.destroy();
    }
    if (sell.length === 0) console.warn("[SellView] 暂无可售玉器：加工后日结才会上架");
    const shown = sell.filter(canBeCut).sort((one, other) => radiusOf(other) - radiusOf(one));
    // Those with a place of their own take it before the others look for one.
    for (const jade of [...shown.filter(wasMoved), ...shown]) if (!this.#slots.has(jade)) this.#build(jade);
    for (const [turn, jade] of shown.entries()) {
      const slot = this.#slots.get(jade);
      void slot?.lay(Math.min(turn, 6));
      pagePerfWhenVisible(jade.type, slot?.gcom ?? null);
    }
  }

  /** With whatever is just being carried off. */
  clear(): void {
    for (const slot of this.#slots.values()) slot.gcom.removeFromParent();
    for (const leaving of this.linen.children) leaving.destroy();
  }

  /** The customer's hand draws back: empty, or with the carving. */
  seeOff(jade: SellJadeData, customerId: number, hasBought: boolean): void {
    const slot = this.#slots.get(jade);
    if (!slot) return;
    const hand = Object.assign(Kelto.UI_customer_hand.createInstance(), { name: "leavingHand" });
    showHandOf(hand, customerId);
    hand.setPosition(slot.gcom.x + SLOT.width / 2, slot.gcom.y + SLOT.height / 2);
    if (hasBought) {
      this.#slots.delete(jade);
      slot.giveUp();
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
    if (this.#slots.size >= MOST_GLINTING) slot.holdStill();
    this.#slots.set(jade, slot);
  }

  /** Where the player put it; else where its customer expects it, or anywhere, as long as no other lies there. */
  #placeFor(jade: SellJadeData): Point {
    if (wasMoved(jade)) return { x: jade.sellSlotRx!, y: jade.sellSlotRy! };
    const customer = findSellCustomerForJade(jade);
    let best = { x: customer?.rx ?? random(), y: customer?.ry ?? random() };
    for (let tried = 0; tried < TRIES && this.#roomAt(best, jade) < TAG_ROOM; tried++) {
      const other = { x: random(), y: random() };
      if (this.#roomAt(other, jade) > this.#roomAt(best, jade)) best = other;
    }
    return best;
  }

  /** From a carving at this place to the nearest other, or to the hem. */
  #roomAt({ x, y }: Point, jade: SellJadeData): number {
    const room = roomIn(this.linen);
    const toHem = Math.min(Math.min(x, 1 - x) * room.x + HEM.x, Math.min(y, 1 - y) * room.y + HEM.y);
    const toOthers = [...this.#slots.values()].map(
      ({ share, jade: other }) => Math.hypot((share.x - x) * room.x, (share.y - y) * room.y) - radiusOf(other),
    );
    return Math.min(toHem, ...toOthers) - radiusOf(jade);
  }
}

const wasMoved = ({ sellSlotRx, sellSlotRy }: SellJadeData) =>
  Number.isFinite(sellSlotRx) && Number.isFinite(sellSlotRy);

function canBeCut({ type, stoneWorld, jadeWorld }: SellJadeData): boolean {
  const isKnown = stoneWorld?.scale > 0 && jadeWorld?.scale > 0;
  if (!isKnown) console.warn(`[SellView] 玉器缺 stoneWorld / jadeWorld type=${type}`);
  return isKnown;
}
