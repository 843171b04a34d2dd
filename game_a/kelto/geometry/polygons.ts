// Operations on convex polygons of either winding. Polygons that only touch don't overlap.
import { type Point, Rect, Vec2 } from "#engine/math";

/** Its first point is not repeated at the end. */
export type Hull = Point[];

/** Positive if the path from `origin` over `a` to `b` turns counter-clockwise with y up. */
function cross(origin: Point, a: Point, b: Point): number {
  return (a.x - origin.x) * (b.y - origin.y) - (a.y - origin.y) * (b.x - origin.x);
}

/** Starts at the smallest point. For points on one line it returns the two ends. */
export function convexHull(points: readonly Point[]): Hull {
  const sorted = points.toSorted((a, b) => a.x - b.x || a.y - b.y);
  const chain = (walk: Point[]) => {
    const kept: Point[] = [];
    for (const point of walk) {
      while (kept.length >= 2 && cross(kept.at(-2)!, kept.at(-1)!, point) <= 0) kept.pop();
      kept.push(point);
    }
    return kept.slice(0, -1);
  };
  return [...chain(sorted), ...chain(sorted.toReversed())];
}

export function meanOf(points: readonly Point[]): Vec2 {
  return points.reduce<Vec2>((sum, point) => sum.plus(point), new Vec2()).times(1 / points.length);
}

export function boxAround(points: readonly Point[]): Hull {
  const { x, y, xMax, yMax } = Rect.around(points);
  return [
    { x, y },
    { x: xMax, y },
    { x: xMax, y: yMax },
    { x, y: yMax },
  ];
}

/** Scales, then rotates by radians, then translates. */
export function transformHull(hull: Hull, x: number, y: number, rotation: number, scale: number): Hull {
  return hull.map((point) => Vec2.from(point).times(scale).rotated(rotation).plus({ x, y }));
}

export function pointInConvex(point: Point, polygon: Hull): boolean {
  let side = 0;
  for (let index = 0; index < polygon.length; index++) {
    const turn = Math.sign(cross(polygon[index], polygon[(index + 1) % polygon.length], point));
    if (turn * side < 0) return false;
    side ||= turn;
  }
  return true;
}

export function pointInAnyConvex(point: Point, polygons: Hull[]): boolean {
  return polygons.some((polygon) => pointInConvex(point, polygon));
}

export function polygonInside(polygon: Hull, container: Hull): boolean {
  return polygon.every((corner) => pointInConvex(corner, container));
}

export function polygonsInside(polygons: Hull[], container: Hull): boolean {
  return polygons.every((polygon) => polygonInside(polygon, container));
}

export function polygonsOverlap(a: Hull, b: Hull): boolean {
  return !edgeParts(a, b) && !edgeParts(b, a);
}

/** Whether a line along one of the edges of `own` separates the two polygons. */
function edgeParts(own: Hull, other: Hull): boolean {
  return own.some((from, index) => {
    const to = own[(index + 1) % own.length];
    if (from.x === to.x && from.y === to.y) return false;
    const [ownLeast, ownMost] = spanAcross(from, to, own);
    const [otherLeast, otherMost] = spanAcross(from, to, other);
    return ownMost <= otherLeast || otherMost <= ownLeast;
  });
}

function spanAcross(from: Point, to: Point, polygon: Hull): [least: number, most: number] {
  let [least, most] = [Infinity, -Infinity];
  for (const corner of polygon) {
    const across = cross(from, to, corner);
    least = Math.min(least, across);
    most = Math.max(most, across);
  }
  return [least, most];
}
