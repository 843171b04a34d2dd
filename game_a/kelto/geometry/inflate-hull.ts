import { Vec2 } from "#engine/math";
import { type Hull, meanOf } from "./polygons";

/** Moves each corner away from the mean of all corners. */
export function inflateConvexHull(hull: Hull, distance: number): Hull {
  if (distance <= 0 || hull.length < 3) return hull;
  const mean = meanOf(hull);
  return hull.map((corner) => {
    const out = Vec2.from(corner).minus(mean);
    return out.times(out.length < 1e-6 ? 0 : distance / out.length).plus(corner);
  });
}
