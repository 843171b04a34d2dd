import { Rect } from "#engine/math";
import { inflateConvexHull } from "./inflate-hull";
import { type Hull, polygonsInside, polygonsOverlap } from "./polygons";

/** Minimum distance between two carvings, in page pixels. */
export const JADE_MIN_GAP_PX = 10;

/** What limits the carvings on a stone, all in the same space. */
export interface Ground {
  outline: Hull;
  deepCracks: Hull[];
  /** Minimum distance between two carvings. */
  gap: number;
}

/**
 * Returns which carvings (each a list of polygons) can be cut. Invalid ones still count as neighbours of the others.
 */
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
