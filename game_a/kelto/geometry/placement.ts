import { Rect } from "#engine/math";
import { inflateConvexHull } from "./inflate-hull";
import { type Hull, polygonsInside, polygonsOverlap } from "./polygons";

/** Least room between two carvings, in pixels of the page. */
export const JADE_MIN_GAP_PX = 10;

/** All in one space. */
export interface Ground {
  outline: Hull;
  deepCracks: Hull[];
  /** Least room between two carvings. */
  gap: number;
}

/** Which carvings, each a list of polygons, can be cut. One that can't still crowds its neighbours. */
export function judgePlacement(carvings: Hull[][], { outline, deepCracks, gap }: Ground): boolean[] {
  const hasNeighbours = carvings.length > 1;
  const widened = carvings.map((polygons) =>
    hasNeighbours ? polygons.map((polygon) => inflateConvexHull(polygon, gap / 2)) : [],
  );
  return carvings.map(
    (polygons, index) =>
      polygons.length > 0 &&
      polygonsInside(polygons, outline) &&
      !widened.some((other, otherIndex) => otherIndex !== index && anyOverlap(widened[index], other)) &&
      !anyOverlap(polygons, deepCracks),
  );
}

export function anyOverlap(these: Hull[], those: Hull[]): boolean {
  const boxes = those.map((other) => Rect.around(other));
  return these.some((one) => {
    const box = Rect.around(one);
    return those.some((other, index) => box.overlaps(boxes[index]) && polygonsOverlap(one, other));
  });
}
