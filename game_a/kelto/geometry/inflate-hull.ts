import { type Point, Vec2 } from "#engine/math";

/** Pushes each corner away from the mean of the corners. */
export function inflateConvexHull(hull: Point[], distance: number): Point[] {
  if (distance <= 0 || hull.length < 3) return hull;
  const mean = hull.reduce<Vec2>((sum, corner) => sum.plus(corner), new Vec2()).times(1 / hull.length);
  return hull.map((corner) => {
    const out = Vec2.from(corner).minus(mean);
    return out.times(out.length < 1e-6 ? 0 : distance / out.length).plus(corner);
  });
}
