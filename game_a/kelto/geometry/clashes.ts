import { type Point, Rect } from "#engine/math";
import { inflateConvexHull } from "./inflate-hull";
import type { Ground } from "./placement";
import { type Hull, meanOf, pointInConvex, polygonsOverlap } from "./polygons";

/**
 * Why a carving can't be cut: at most one spot on a crack, one outside the edge, and one where a neighbour is too
 * close.
 */
export function findClashes(carving: Hull[], neighbours: Hull[], { outline, deepCracks, gap }: Ground): Point[] {
  const widened = (polygons: Hull[]) => polygons.map((polygon) => inflateConvexHull(polygon, gap / 2));
  const overEdge = carving.flat().filter((corner) => !pointInConvex(corner, outline));
  const causes = [meetings(carving, deepCracks), overEdge, meetings(widened(carving), widened(neighbours))];
  return causes.filter((spots) => spots.length > 0).map(nearestToMean);
}

function meetings(these: Hull[], those: Hull[]): Point[] {
  const boxes = those.map((other) => Rect.around(other));
  return these.flatMap((one) => {
    const box = Rect.around(one);
    const met = those.filter((other, index) => box.overlaps(boxes[index]) && polygonsOverlap(one, other));
    return met.map((other) => meeting(one, other));
  });
}

/** A point in the overlap. Polygons can cross without containing a corner of each other; then the middle of `b`. */
function meeting(a: Hull, b: Hull): Point {
  const held = [...a.filter((corner) => pointInConvex(corner, b)), ...b.filter((corner) => pointInConvex(corner, a))];
  return meanOf(held.length > 0 ? held : b);
}

/** The spot nearest to the mean of all. The mean itself may lie in the hole of a bracelet. */
export function nearestToMean(spots: Point[]): Point {
  const middle = meanOf(spots);
  return spots.reduce((best, spot) => (middle.distanceTo(spot) < middle.distanceTo(best) ? spot : best));
}
