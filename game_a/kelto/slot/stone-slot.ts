import type { Prefab } from "#engine/layout";
import type { Node } from "#engine/node";
import { UiComponent, type UiObject } from "#engine/ui";
import { Kelto } from "../../ui/bindings";
import { playAudio } from "../audio";
import { KeltoData } from "../record";
import { KeltoStone } from "../stone";
import type { StockStoneData } from "../store";
import { keepWithin } from "./keep-within";
import { startBake } from "./pending-bakes";
import { hangPriceTag } from "./price-tag";
import { pickUp, putDown } from "./stone-motion";

export interface StoneSlotOptions {
  /** Number of holes in the slit that a closed stone gets. */
  openHoles?: number;
  decoration?: "price" | "wipTag" | "none";
  onClick?: (slot: StoneSlot) => unknown;
  /** Defaults to true. */
  draggable?: boolean;
  /** While it is dragged, the stone's middle stays within this area. Defaults to the parent. */
  within?: UiObject;
}

const FALLBACK_SIDE = 200;
const MIN_SIDE = 64;
/** Offset of the price tag below the slot's middle, as a fraction of its height: low enough not to cover the slit. */
const PRICE_TIED_AT = 0.31;
const WIP_TAG_SCALE = 0.6;

/** A raw stone on a page, with its tag and drag. The owner positions it by the top left corner of `gcom`. */
export class StoneSlot {
  readonly gcom = new UiComponent();
  readonly stoneNode: Node;
  readonly stoneComp: KeltoStone | null;

  /** The parent of the stone's node, at the top left corner of the slot. */
  readonly #holder = new UiComponent();

  constructor(
    parent: UiObject,
    prefab: Prefab,
    readonly data: StockStoneData,
    { openHoles = 0, decoration, onClick, draggable = true, within }: StoneSlotOptions,
  ) {
    this.stoneNode = prefab.instantiate();
    this.stoneComp = this.stoneNode.getComponent(KeltoStone);
    this.stoneComp?.seedFrom(data, openHoles);
    this.#host(parent);
    if (decoration === "price") this.#hangPriceTag();
    if (decoration === "wipTag") addWipTag(this.gcom);
    if (onClick) this.gcom.onClick(() => onClick(this));
    if (draggable) this.#letDrag(within);
    if (this.stoneComp) startBake(this.stoneComp, data, openHoles);
  }

  /** Removes it from its page but keeps it alive. Add `gcom` to a parent to show it again. */
  detach(): void {
    if (this.stoneComp) this.stoneComp.editable = false;
    this.gcom.removeFromParent();
  }

  dispose(): void {
    this.stoneComp?.mask?.prepareForDestroy();
    if (this.stoneNode.isValid) this.stoneNode.destroy();
    this.gcom.destroy();
  }

  #host(parent: UiObject): void {
    const { gcom, stoneNode } = this;
    Object.assign(gcom, { name: "stoneSlot", opaque: true });
    this.#holder.node.addChild(stoneNode);
    gcom.addChild(this.#holder);
    gcom.node.setLayerDeep(parent.node.layer);
    parent.addChild(gcom);
    // The stone has its layout now, since it became active when it was added.
    const measured = [this.stoneComp?.outlineNode, stoneNode].find((node) => node && node.width > 0);
    const side = (size = FALLBACK_SIDE) => Math.max(MIN_SIDE, Math.round(size * (Math.abs(stoneNode.scaleX) || 1)));
    gcom.setSize(side(measured?.width), side(measured?.height));
    gcom.setPivot(0.5, 0.5);
    stoneNode.setPosition(gcom.width / 2, -gcom.height / 2);
  }

  #hangPriceTag(): void {
    const { gcom, data } = this;
    void hangPriceTag(gcom, data.price === 0 ? "免费" : String(data.price), { x: 0, y: PRICE_TIED_AT * gcom.height });
  }

  #letDrag(within?: UiObject): void {
    const { gcom, data } = this;
    gcom.draggable = true;
    gcom.on("drag-start", () => {
      gcom.parent?.addChild(gcom);
      pickUp(gcom);
      playAudio("shiqu");
    });
    gcom.on("drag-move", () => keepWithin(gcom, within ?? gcom.parent));
    gcom.on("drag-end", () => {
      Object.assign(data, { x: gcom.x, y: gcom.y });
      KeltoData.save();
      putDown(gcom);
      playAudio("fangxia");
    });
  }
}

export function createStoneSlot(
  parent: UiObject,
  prefab: Prefab | null | undefined,
  data: StockStoneData,
  options: StoneSlotOptions = {},
): StoneSlot | null {
  return prefab ? new StoneSlot(parent, prefab, data, options) : null;
}

/** Shows the "work in progress" band while the stone is with the carver. */
export function updateStoneSlotDecoration({ gcom, data }: StoneSlot): void {
  const tag = gcom.children.find((child) => child instanceof Kelto.UI_wipTag);
  if (!data.sent) tag?.destroy();
  else if (!tag) addWipTag(gcom);
}

function addWipTag(gcom: UiComponent): void {
  const tag = Kelto.UI_wipTag.createInstance();
  tag.touchable = false;
  tag.setScale(WIP_TAG_SCALE);
  tag.setPivot(0.5, 0.5, true);
  tag.setPosition(gcom.width / 2, gcom.height / 2);
  gcom.addChild(tag);
}
