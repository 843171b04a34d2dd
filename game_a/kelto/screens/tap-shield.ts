import { UiComponent, type UiObject, UiRoot } from "#engine/ui";

/** The longest time between the two taps of a double tap. */
export const DOUBLE_TAP_SECONDS = 0.35;

/**
 * Keeps touches from an area for a moment. Call it when a tap closes something, or the second tap of a double tap would
 * hit what lies below.
 */
export function shieldFromDoubleTap(area: UiObject): void {
  const root = UiRoot.current;
  if (!root) return;
  const { x, y } = area.toRoot({ x: 0, y: 0 });
  const shield = root.addChild(Object.assign(new UiComponent(), { name: "tapShield", opaque: true }));
  shield.setSize(area.width, area.height);
  shield.setPosition(x, y);
  void shield.delay(DOUBLE_TAP_SECONDS, () => shield.destroy());
}
