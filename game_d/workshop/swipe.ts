import { type Point, toDegrees } from "#engine/math";

/** The ways in which a target can be cut in half. */
export enum Cut {
  Level,
  Upright,
  Falling,
  Rising,
}

/** The direction of a swipe in degrees, from -90 to 270: 0 is to the right, 90 is down. */
export function getrotation(from: Point, to: Point): number {
  const degrees = toDegrees(Math.atan2(to.y - from.y, to.x - from.x));
  return degrees < -90 ? degrees + 360 : degrees;
}

export function cutOf(direction: number): Cut {
  const line = ((direction % 180) + 180) % 180;
  if (line < 10 || line > 170) return Cut.Level;
  if (line <= 80) return Cut.Falling;
  return line < 100 ? Cut.Upright : Cut.Rising;
}
