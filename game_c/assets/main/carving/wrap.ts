import { Vec3 } from "#engine/math";
import type { Pair, Triple } from "#engine/space";
import type { Surface } from "./carve";
import { len, type Solid } from "./solid";

const { abs, atan2, cos, floor, hypot, max, min, sin, PI } = Math;

/** A UV mapping. Polishing paints on the texture, so every point of the surface needs its own place there. */
export interface Wrap {
  /** Texture coordinates, from 0 to 1. */
  place(...spot: Triple): Pair;
  /**
   * The direction along which several surface points would get the same coordinates; these are put into separate
   * layers. Without it there is only one layer.
   */
  outwards?(...spot: Triple): Triple;
}

/** For upright objects: u runs around the vertical axis, v from bottom to top. The seam is at the back. */
export const around: Required<Wrap> = {
  place: (x, y, z) => [atan2(x, z) / (2 * PI) + 0.5, atan2(y, hypot(x, z) + 0.9) / PI + 0.5],
  outwards(x, y, z) {
    const widened = 1 + 0.9 / max(0.01, hypot(x, z));
    return [x * widened, y, z * widened];
  },
};

/** The same for an object that is tilted to the right. */
export function leaning(angle: number): Wrap {
  const turned = (by: number, [x, y, z]: Triple): Triple => [x * cos(by) - y * sin(by), x * sin(by) + y * cos(by), z];
  return {
    place: (...spot) => around.place(...turned(angle, spot)),
    outwards: (...spot) => turned(-angle, around.outwards(...turned(angle, spot))),
  };
}

/** For rings: u runs around the hole, v around the band. */
export const tube = (radius: number, middle: number): Wrap => ({
  place: (x, y, z) => [atan2(x, middle - y) / (2 * PI) + 0.5, atan2(z, radius - hypot(x, y - middle)) / (2 * PI) + 0.5],
});

const LAYERS = 6;
const BINS = 120;

/** Adds texture coordinates. Vertices on a seam are duplicated, with coordinates above 1 on one side. */
export function wrapped({ points, indices }: Surface, solid: Solid, wrap: Wrap): Surface & { places: number[][] } {
  const layers = points.map((point) => layerOf(solid, wrap, point));
  const known = new Map<string, number>();
  const result = { points: [] as Triple[], indices: [] as number[], places: [] as number[][] };
  for (let first = 0; first < indices.length; first += 3) {
    const corners = indices.slice(first, first + 3);
    const [, layer] = corners.map((corner) => layers[corner]).sort();
    const places = onOneSide(corners.map((corner) => wrap.place(...points[corner])));
    for (const [nth, [u, v]] of places.entries()) {
      const key = [corners[nth], layer, floor(u), floor(v)].join();
      if (!known.has(key)) {
        known.set(key, result.points.push(points[corners[nth]]) - 1);
        result.places.push([u, wrap.outwards ? (layer + v) / LAYERS : v]);
      }
      result.indices.push(known.get(key)!);
    }
  }
  for (const axis of [0, 1]) evenOut(result, result.places, axis);
  return result;
}

function onOneSide(places: Pair[]): number[][] {
  const farthest = [0, 1].map((axis) => max(...places.map((place) => place[axis])));
  return places.map((place) => place.map((share, axis) => (farthest[axis] - share > 0.5 ? share + 1 : share)));
}

/** How many surfaces lie above a point: 0 outside, 1 on the inner side of an arm, 2 on the robe below it. */
function layerOf(solid: Solid, { outwards }: Wrap, [x, y, z]: Triple): number {
  if (!outwards) return 0;
  const way = outwards(x, y, z);
  const [a, b, c] = way.map((part) => part / len(...way));
  const above = (far: number) => solid(x + a * far, y + b * far, z + c * far);
  let [isInside, crossed] = [above(0.02) < 0, 0];
  for (let far = 0.02; far < 1.2; ) {
    const distance = above(far);
    if (distance < 0 !== isInside) [isInside, crossed] = [!isInside, crossed + 1];
    far += max(0.015, abs(distance));
  }
  return min(crossed, LAYERS - 1);
}

/** Stretches the coordinates so that parts with more surface get more of the texture. */
function evenOut({ points, indices }: Surface, places: number[][], axis: number): void {
  const areas = new Float64Array(BINS);
  for (let first = 0; first < indices.length; first += 3) {
    const corners = indices.slice(first, first + 3);
    const [a, b, c] = corners.map((corner) => new Vec3(...points[corner]));
    const middle = corners.reduce((sum, corner) => sum + places[corner][axis], 0) / 3;
    areas[floor((middle % 1) * BINS)] += b.minus(a).cross(c.minus(a)).length;
  }
  // A minimum for each bin, or small hidden layers would get almost no space.
  const least = areas.reduce((sum, area) => sum + area) / BINS / 2;
  const room = areas.map((area) => area && area + least);
  const starts = [0];
  for (const width of room) starts.push(starts.at(-1)! + width);
  for (const place of places) {
    const turn = floor(place[axis]);
    const at = (place[axis] - turn) * BINS;
    const bin = min(BINS - 1, floor(at));
    place[axis] = turn + (starts[bin] + (at - bin) * room[bin]) / starts[BINS];
  }
}
