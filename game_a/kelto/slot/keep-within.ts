import { clamp } from "#engine/math";
import type { UiObject } from "#engine/ui";

/**
 * Moves a slot so that its middle lies inside an area: below the tabs or the header it couldn't be touched any more.
 */
export function keepWithin(slot: UiObject, area: UiObject | null): void {
  if (!area?.width || !slot.parent) return;
  const corner = area.toBox({ x: -slot.width / 2, y: -slot.height / 2 }, slot.parent);
  slot.setPosition(clamp(slot.x, corner.x, corner.x + area.width), clamp(slot.y, corner.y, corner.y + area.height));
}
