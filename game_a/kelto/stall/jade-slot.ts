import { Cached } from "#engine/draw";
import { type Point, Vec2 } from "#engine/math";
import { Node } from "#engine/node";
import { stopTweens, tween } from "#engine/time";
import { UiComponent, type UiObject } from "#engine/ui";
import { playAudio } from "../audio";
import { JADE_SIZE } from "../jade";
import { KeltoData, type SellJadeData } from "../record";
import { untilDawn } from "../screens/night";
import { dropIn, hangPriceTag, keepWithin, pickUp, priceTagOf, putDown } from "../slot";
import { BelowTags } from "./below-tags";
import { CarvingShadow } from "./carving-shadow";
import { cutJade, type JadePrefabs } from "./cut-jade";

export const SLOT = { width: 160, height: 200 };
/** Where the price tag is attached, chosen so that it doesn't hide the carving: offsets from its middle, in radii. */
const TAG_OFFSETS: Record<string, [number, number]> = {
  shouzhuo: [0, 0.84],
  fazan: [0.3, 0.1],
  ruyi: [-0.62, 0.78],
  suo: [0, 0.6],
  long: [0, 0.64],
};
const DEFAULT_TAG_OFFSET: [number, number] = [0, 0.76];

/** Half the width that a carving covers on the stall. */
export const radiusOf = ({ jadeWorld }: SellJadeData): number => (0.95 * JADE_SIZE * jadeWorld.scale) / 2;

export function tagOffsetOf(jade: SellJadeData): Vec2 {
  const [x, y] = TAG_OFFSETS[jade.type] ?? DEFAULT_TAG_OFFSET;
  return new Vec2(x, y).times(radiusOf(jade));
}

/** A carving on the stall, with its price tag. Its position is stored in the record after a drag. */
export class JadeSlot {
  readonly gcom = Object.assign(new UiComponent(), { name: "jadeSlot", opaque: true, draggable: true });
  isCarried = false;
  /** Whether it has appeared on the stall: its pictures have loaded, and it is light. */
  isLaid = false;

  readonly #body = this.gcom.node.addComponent(BelowTags);
  readonly #carving = new Node("carving");
  readonly #shadow = new Node("shadow").addComponent(CarvingShadow);
  readonly #whenReady: Promise<unknown>;
  #isDimmed = false;

  constructor(
    private readonly stall: UiComponent,
    private readonly within: UiObject | null,
    readonly jade: SellJadeData,
    prefabs: JadePrefabs,
    /** Its position, as fractions of the area in which it can move on the stall. */
    public share: Point,
  ) {
    const { gcom } = this;
    gcom.setSize(SLOT.width, SLOT.height);
    gcom.setPivot(0.5, 0.5);
    gcom.reach = Math.max(0, radiusOf(jade) - SLOT.height / 2);
    this.#carving.setSize(JADE_SIZE * jade.jadeWorld.scale, JADE_SIZE * jade.jadeWorld.scale);
    for (const part of [this.#shadow.node, this.#carving]) this.#body.pictures.addChild(part);
    for (const node of [gcom.node, this.#body.pictures]) node.setLayerDeep(stall.node.layer);
    stall.addChild(gcom);
    const cut = cutJade(this.#carving, jade, prefabs);
    this.#whenReady = Promise.all([cut.whenReady(), this.#shadow.cast(jade.type, jade.jadeWorld.scale)]);
    gcom.on("drag-start", () => this.#pickUp());
    gcom.on("drag-move", () => keepWithin(gcom, within));
    gcom.on("drag-end", () => this.#putDown());
  }

  /** In the space of the UI root. */
  get middle(): Point {
    return this.stall.toRoot({ x: this.gcom.x + SLOT.width / 2, y: this.gcom.y + SLOT.height / 2 });
  }

  /** Drops it onto the stall once its pictures have loaded. `turn` is its index in the order of the drops. */
  async lay(turn: number): Promise<void> {
    const { gcom } = this;
    this.stall.addChild(gcom);
    this.place();
    gcom.alpha = 0;
    this.isLaid = false;
    await this.#whenReady;
    await untilDawn();
    if (!gcom.isValid || !gcom.touchable) return;
    this.isLaid = true;
    if (this.isCarried) gcom.alpha = 1;
    else dropIn(this, turn);
    await hangPriceTag(gcom, this.jade.price.toFixed(0), tagOffsetOf(this.jade));
    // A customer may have asked for another carving before the tag was there.
    this.setDimmed(this.#isDimmed);
  }

  place(): void {
    const room = roomIn(this.stall);
    this.gcom.setPosition(this.share.x * room.x, this.share.y * room.y);
    keepWithin(this.gcom, this.within);
  }

  /** Draws it above all others and their tags, or again below all tags. */
  setRaised(isRaised: boolean): void {
    this.#body.setRaised(isRaised);
  }

  /** Dims it while a customer asks for another carving. */
  setDimmed(isDimmed: boolean): void {
    this.#isDimmed = isDimmed;
    const tag = priceTagOf(this.gcom)?.node;
    for (const part of [this.#shadow.node, this.#carving, tag]) {
      if (!part) continue;
      stopTweens(part);
      tween(part)
        .to(0.15, { opacity: isDimmed ? 70 : 255 })
        .start();
    }
  }

  /** Stops its moving highlight, so that it can be drawn from a cached texture. */
  stopHighlight(): void {
    this.#carving.addComponent(Cached);
  }

  /** Called when it was sold: hides the price tag, and ignores touches from now on. */
  markSold(): void {
    const tag = priceTagOf(this.gcom);
    this.gcom.touchable = false;
    if (tag) tween(tag).to(0.1, { alpha: 0 }).start();
    this.setRaised(true);
    pickUp(this.gcom);
    this.#lift(1, 0.12);
  }

  #pickUp(): void {
    this.isCarried = true;
    this.setRaised(true);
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
    this.setRaised(false);
    putDown(gcom);
    this.#lift(0, 0.08);
    playAudio("fangxia");
  }

  #lift(lift: number, seconds: number): void {
    stopTweens(this.#shadow);
    tween(this.#shadow).to(seconds, { lift }).start();
  }
}

/** The range in which a slot can move inside the stall. */
export function roomIn({ width, height }: UiComponent): Point {
  return { x: Math.max(0, width - SLOT.width), y: Math.max(0, height - SLOT.height) };
}
