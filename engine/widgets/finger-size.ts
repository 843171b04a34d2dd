import type { Point, Rect } from "../math";

/** The least that a control offers a finger, in design pixels. */
export const FINGER_SIZE = 88;

/** Whether a point lies in a rectangle that is widened by `reach`, and to `least` where it is smaller. */
export function isNear(rect: Rect, { x, y }: Point, reach = 0, least = FINGER_SIZE): boolean {
  const { center } = rect;
  const half = (size: number) => Math.max(size / 2 + reach, least / 2);
  return Math.abs(x - center.x) <= half(rect.width) && Math.abs(y - center.y) <= half(rect.height);
}
