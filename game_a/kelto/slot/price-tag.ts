import type { Point } from "#engine/math";
import type { UiComponent } from "#engine/ui";
import { Kelto } from "../../ui/bindings";

const DELAY = 0.1;
const SCALE = 0.5;

/**
 * Adds a price tag to a slot a moment later, unless it has one by then. `tiedAt` is an offset from the slot's middle.
 * Resolves when it is there.
 */
export function hangPriceTag(slot: UiComponent, title: string, tiedAt: Point): Promise<void> {
  return slot.delay(DELAY, () => {
    if (priceTagOf(slot)) return;
    const tag = Object.assign(Kelto.UI_priceTag.createInstance(), { shiftX: tiedAt.x, shiftY: tiedAt.y });
    tag.m_title.text = title;
    tag.setScale(SCALE);
    tag.setPosition(slot.width / 2, slot.height / 2);
    slot.addChild(tag);
  });
}

export const priceTagOf = (slot: UiComponent) => slot.children.find((child) => child instanceof Kelto.UI_priceTag);
