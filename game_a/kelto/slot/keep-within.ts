import { clamp } from "#engine/math";
import type { UiObject } from "#engine/ui";

/** Moves a slot so that its middle lies in an area: under the tabs or the header no finger would get it back. */
export function keepWithin(slot: UiObject, area: UiObject | null): void {
  if (!area?.width || !slot.parent) return;
  const corner = area.toBox({ x: -slot.width / 2, y: -slot.height / 2 }, slot.parent);
  slot.setPosition(clamp(slot.x, corner.x, corner.x + area.width), clamp(slot.y, corner.y, corner.y + area.height));
}
