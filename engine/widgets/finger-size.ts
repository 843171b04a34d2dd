import type { Point, Rect } from "../math";

/** The minimum width and height of touch areas, in design pixels. */
export const FINGER_SIZE = 88;

/**
 * Whether a point is in the rectangle, after this was extended by `reach` on all sides, and to at least `least` in
 * width and height.
 */
export function isNear(rect: Rect, { x, y }: Point, reach = 0, least = FINGER_SIZE): boolean {
  const { center } = rect;
  const half = (size: number) => Math.max(size / 2 + reach, least / 2);
  return Math.abs(x - center.x) <= half(rect.width) && Math.abs(y - center.y) <= half(rect.height);
}
