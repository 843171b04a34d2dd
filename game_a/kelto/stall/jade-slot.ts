import type { Point } from "#engine/math";
import { Node } from "#engine/node";
import { stopTweens, tween } from "#engine/time";
import { UiComponent } from "#engine/ui";
import { Kelto } from "../../ui/bindings";
import { playAudio } from "../audio";
import { JADE_SIZE, type KeltoJade } from "../jade";
import { KeltoData, type SellJadeData } from "../record";
import { layDown, pickUp, putDown } from "../slot";
import { CarvingShadow } from "./carving-shadow";
import { cutJade, type JadePrefabs } from "./cut-jade";

export const SLOT = { width: 160, height: 200 };
const PRICE_TAG = { delay: 0.1, scale: 0.5 };
/** Where the tag's thread is tied, so that the carving is seen whole: in radii right of the middle, and below it. */
const TIED_AT: Record<string, [number, number]> = {
  shouzhuo: [0, 0.84],
  fazan: [0.3, 0.1],
  ruyi: [-0.62, 0.78],
  suo: [0, 0.6],
  long: [0, 0.64],
};
const AT_THE_FOOT = [0, 0.76];

/** Half the width that a carving covers on the stall. */
export const radiusOf = ({ jadeWorld }: SellJadeData): number => (0.95 * JADE_SIZE * jadeWorld.scale) / 2;

/** A carving on the stall with its price. Where it is dragged to is kept with the carving. */
export class JadeSlot {
  readonly gcom = Object.assign(new UiComponent(), { name: "jadeSlot", opaque: true, draggable: true });
  isCarried = false;

  readonly #carving: KeltoJade;
  readonly #shadow = new Node("shadow").addComponent(CarvingShadow);
  readonly #whenReady: Promise<unknown>;
  #tag: Kelto.UI_priceTag | null = null;

  constructor(
    private readonly stall: UiComponent,
    readonly jade: SellJadeData,
    prefabs: JadePrefabs,
    /** Its place, as shares of the room that the stall leaves around it. */
    public share: Point,
  ) {
    const { gcom } = this;
    gcom.setSize(SLOT.width, SLOT.height);
    gcom.setPivot(0.5, 0.5);
    gcom.reach = Math.max(0, radiusOf(jade) - SLOT.height / 2);
    gcom.node.addChild(this.#shadow.node);
    gcom.node.setLayerDeep(stall.node.layer);
    stall.addChild(gcom);
    this.#carving = cutJade(gcom.node, jade, prefabs);
    this.#whenReady = Promise.all([this.#carving.whenReady(), this.#shadow.cast(jade.type, jade.jadeWorld.scale)]);
    gcom.on("drag-start", () => this.#pickUp());
    gcom.on("drag-end", () => this.#putDown());
  }

  /** As the UI root measures it. */
  get middle(): Point {
    return this.stall.toRoot({ x: this.gcom.x + SLOT.width / 2, y: this.gcom.y + SLOT.height / 2 });
  }

  /** It is put on the stall as the `turn`th, once its pictures are there. */
  async lay(turn: number): Promise<void> {
    const { gcom } = this;
    this.stall.addChild(gcom);
    this.place();
    gcom.alpha = 0;
    await this.#whenReady;
    if (!gcom.isValid || !gcom.touchable) return;
    if (this.isCarried) gcom.alpha = 1;
    else layDown(this, turn);
    if (!this.#tag) await gcom.delay(PRICE_TAG.delay, () => this.#hangTag());
  }

  place(): void {
    const room = roomIn(this.stall);
    this.gcom.setPosition(this.share.x * room.x, this.share.y * room.y);
  }

  /** It is no longer the shop's. */
  giveUp(): void {
    this.gcom.touchable = false;
    if (this.#tag) tween(this.#tag).to(0.1, { alpha: 0 }).start();
    pickUp(this.gcom);
    this.#lift(1, 0.12);
  }

  #hangTag(): void {
    if (this.#tag) return;
    const tag = Kelto.UI_priceTag.createInstance();
    tag.m_title.text = this.jade.price.toFixed(0);
    tag.setScale(PRICE_TAG.scale);
    tag.setPosition(SLOT.width / 2, SLOT.height / 2);
    [tag.shiftX, tag.shiftY] = (TIED_AT[this.jade.type] ?? AT_THE_FOOT).map((radii) => radii * radiusOf(this.jade));
    this.#tag = this.gcom.addChild(tag);
  }

  #pickUp(): void {
    this.isCarried = true;
    this.stall.addChild(this.gcom);
    pickUp(this.gcom);
    this.#lift(1, 0.12);
    playAudio("shiqu");
  }

  #putDown(): void {
    const { gcom, jade } = this;
    const room = roomIn(this.stall);
    this.isCarried = false;
    this.share = { x: room.x && gcom.x / room.x, y: room.y && gcom.y / room.y };
    Object.assign(jade, { sellSlotRx: this.share.x, sellSlotRy: this.share.y });
    KeltoData.save();
    putDown(gcom);
    this.#lift(0, 0.08);
    playAudio("fangxia");
  }

  #lift(lift: number, seconds: number): void {
    stopTweens(this.#shadow);
    tween(this.#shadow).to(seconds, { lift }).start();
  }
}

/** How far a slot can move inside the stall. */
export function roomIn({ width, height }: UiComponent): Point {
  return { x: Math.max(0, width - SLOT.width), y: Math.max(0, height - SLOT.height) };
}
