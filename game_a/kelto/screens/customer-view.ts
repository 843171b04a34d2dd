import type { Point } from "#engine/math";
import { clock, ease, stopTweens, tween } from "#engine/time";
import { UiComponent, type UiEvent, type UiObject, UiPackage, UiRoot } from "#engine/ui";
import { Kelto } from "../../ui/bindings";
import { nextFrame } from "../../util";
import { playAudio } from "../audio";
import { getCustomerById } from "../record";
import { CustomerConfig } from "../tables";
import { watchVideo } from "../video";
import { raiseCoins } from "./flying-coins";

export interface CustomerPopupOptions {
  /** Contains the variable "price": `[color=#cd5801]{price=9999}[/color]`. */
  text: string;
  /** 0 means free. */
  price: number;
  /** The middle of the stone or carving that is asked about, in the space of the UI root. */
  handTargetX: number;
  handTargetY: number;
  /** Returns the target's new position after the window has changed its height. */
  findTarget?: () => Point | null;
  /** Radius of the target, if it is larger than a stone. */
  radius?: number;
  /** Defaults to the first customer. */
  customerId?: number | null;
  /** If set, yes only counts after a rewarded video has been watched. */
  adPoint?: string | null;
  /** The card is placed below this y, so that it doesn't cover prices above it. */
  below?: number;
  /**
   * Set if the question may appear while the player is scraping: then only a tap counts as yes, not the end of a
   * stroke.
   */
  interruptsStroke?: boolean;
  /** The page below this y stays bright and can be touched. By default, the question covers the whole page. */
  findFoot?: () => number;
  /** Opacity of the dark overlay, from 0 to 1. Lower if the player must see figures outside the spotlight. */
  dimming?: number;
  onYes: () => unknown;
  onNo: () => unknown;
}

interface Parts {
  /** Darkens the page around the spotlight. */
  shade: UiComponent;
  spotlight: UiObject;
  hand: Kelto.UI_customer_hand;
  card: Kelto.UI_customer_info;
}

/** Nobody can read a question in this time. The player was tapping what was here before. */
const UNREAD_MS = 350;
const CARD_TOP = 0.12;
const HAND_WAY = 500;
const MAX_TAP_DISTANCE = 48;
/** How far a price tag extends below the target's radius. */
const TAG_HANGS = 62;
/** Default radius of the target: about half a stone. */
const THING_RADIUS = 130;

/** Asks whether the player accepts a price. It stays open until a callback closes it. */
class CustomerPopup {
  #parts: Parts | null = null;
  #question: CustomerPopupOptions | null = null;
  #shownAt = -Infinity;

  show(question: CustomerPopupOptions): void {
    const root = UiRoot.current;
    if (!root) return;
    if (!this.#parts?.card.isValid) this.#parts = this.#build();
    this.#question = question;
    this.#shownAt = clock.now;
    playAudio("DHqipao");
    for (const part of this.#all) {
      stopTweens(part);
      part.visible = true;
      root.addChild(part);
      if (part === this.#parts.shade) raiseCoins(root);
    }
    this.#parts.shade.setSize(root.width, question.findFoot?.() ?? root.height);
    dim(this.#parts.spotlight, question);
    reachIn(this.#parts.hand, question);
    popUp(this.#parts.card, root, question);
    root.on("size-changed", this.#followPage, this);
  }

  hide(): void {
    this.#question = null;
    for (const part of this.#all) {
      stopTweens(part);
      part.visible = false;
    }
  }

  dispose(): void {
    this.hide();
    for (const part of this.#all) part.destroy();
    this.#parts = null;
  }

  /** Waits for the next frame, when the page has been laid out again. */
  #followPage(): void {
    const question = this.#question;
    void nextFrame(() => {
      const root = UiRoot.current;
      const target = question?.findTarget?.();
      if (!root || !this.#parts || !target || question !== this.#question) return;
      Object.assign(question!, { handTargetX: target.x, handTargetY: target.y });
      for (const part of [this.#parts.spotlight, this.#parts.hand]) part.setPosition(target.x, target.y);
      this.#parts.shade.setSize(root.width, question!.findFoot?.() ?? root.height);
      place(this.#parts.card, root, question!);
    });
  }

  /** Questions come by themselves, one after the other, and their buttons look the same. */
  get #isUnread(): boolean {
    return clock.now < this.#shownAt + UNREAD_MS;
  }

  /** In drawing order, from the bottom up. */
  get #all() {
    return this.#parts ? [this.#parts.shade, this.#parts.hand, this.#parts.card] : [];
  }

  #build(): Parts {
    const shade = Object.assign(new UiComponent(), { name: "shade" });
    shade.configure({ clips: true });
    const spotlight = shade.addChild(UiPackage.create("Kelto", "spotlight")!);
    const card = Kelto.UI_customer_info.createInstance();
    card.setPivot(0.5, 0.5);
    card.follow = { x: 0.5, y: CARD_TOP };
    card.m_yes.onClick(
      (click) => this.#isUnread || (this.#question?.interruptsStroke && isStroke(click)) || this.#sayYes(),
    );
    card.m_no.onClick(() => this.#sayNo());
    return { shade, spotlight, hand: Kelto.UI_customer_hand.createInstance(), card };
  }

  async #sayYes(): Promise<void> {
    const question = this.#question;
    if (!question) return;
    if (question.adPoint && !(await watchVideo(question.adPoint))) return;
    await question.onYes();
  }

  #sayNo(): void {
    if (!this.#question || this.#isUnread) return;
    this.#question.onNo();
  }
}

export const CustomerView = new CustomerPopup();

/** Writes a question on a card, with the price in large letters at the end of the first line. */
export function writeQuestion(card: Kelto.UI_customer_info, text: string, price: number): void {
  card.m_info.text = text.replace(/\[color=.*?\[\/color\]/, "[size=46]$&[/size]\n");
  card.m_info.setVariables({ price: price === 0 ? "免费" : price.toFixed(0) });
}

/** Falls back to the first customer's hand for an unknown id. */
export function showHandOf(hand: Kelto.UI_customer_hand, customerId?: number | null): void {
  const name = getCustomerById(customerId)?.hand || CustomerConfig.dataList[0]?.hand;
  if (name) hand.m_hand.url = `kelto://res/手/${name}`;
}

const radiusOf = ({ radius = 0 }: CustomerPopupOptions) => Math.max(radius, THING_RADIUS);

function isStroke({ press }: UiEvent): boolean {
  return press !== null && press.position.distanceTo(press.start) > MAX_TAP_DISTANCE;
}

function dim(spotlight: UiObject, question: CustomerPopupOptions): void {
  stopTweens(spotlight);
  spotlight.setPosition(question.handTargetX, question.handTargetY);
  spotlight.setScale(radiusOf(question) / THING_RADIUS);
  spotlight.alpha = 0;
  tween(spotlight)
    .to(0.15, { alpha: question.dimming ?? 1 })
    .start();
}

function reachIn(hand: Kelto.UI_customer_hand, question: CustomerPopupOptions): void {
  const { handTargetX, handTargetY, customerId } = question;
  // On a large target, too, only the fingertips overlap it.
  hand.shiftX = THING_RADIUS - radiusOf(question);
  showHandOf(hand, customerId);
  hand.setPosition(handTargetX - HAND_WAY, handTargetY);
  tween(hand).to(0.3, { x: handTargetX }, { easing: ease.cubicOut }).start();
}

function popUp(card: Kelto.UI_customer_info, root: UiRoot, question: CustomerPopupOptions): void {
  writeQuestion(card, question.text, question.price);
  card.m_withAD.selectedBool = Boolean(question.adPoint);
  place(card, root, question);
  card.setScale(0);
  tween(card).to(0.2, { scaleX: 1, scaleY: 1 }, { easing: ease.backOut }).start();
}

function place(card: Kelto.UI_customer_info, root: UiRoot, question: CustomerPopupOptions): void {
  card.setPosition((root.width - card.width) / 2, Math.max(CARD_TOP * root.height, question.below ?? 0));
  // If the card would cover the target, it is moved below it.
  const covers = question.handTargetY - 0.7 * radiusOf(question) < card.y + card.height;
  card.shiftY = covers ? question.handTargetY + radiusOf(question) + TAG_HANGS - card.y : 0;
}
