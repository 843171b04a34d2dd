// Traces convex polygons around the opaque pixels of a picture. In pixels from its middle, y DOWN.
import { type Point, Vec2 } from "#engine/math";
import { alphaAt, type Pixels } from "../mask/pixels";
import { boxAround, convexHull, type Hull } from "./polygons";

/** A pixel is opaque above this alpha. */
export const ALPHA_THRESHOLD = 10;
/** Tracing a whole hull takes at least this many samples along the shorter side. */
const SAMPLES = 80;

export function traceHull(pixels: Pixels, threshold = ALPHA_THRESHOLD): Hull | null {
  const { width, height } = pixels;
  const step = Math.max(1, Math.floor(Math.min(width, height) / SAMPLES));
  const points = opaquePoints(pixels, threshold, { x: 0, y: 0 }, Math.max(width, height), step);
  if (points.length >= 3) return convexHull(points);
  console.warn(`[KeltoConvexHull] alpha 点过少 (${points.length})`);
  return null;
}

/** One polygon for each square tile with opaque pixels, to follow thin, curved shapes closely. */
export function traceTiles(pixels: Pixels, threshold = ALPHA_THRESHOLD, tileSize = 32, sampleStep = 1): Hull[] | null {
  const [tile, step] = [Math.max(4, Math.floor(tileSize)), Math.max(1, Math.floor(sampleStep))];
  const hulls: Hull[] = [];
  for (let y = 0; y < pixels.height; y += tile) {
    for (let x = 0; x < pixels.width; x += tile) {
      const points = opaquePoints(pixels, threshold, { x, y }, tile, step);
      if (points.length > 0) hulls.push(points.length >= 3 ? convexHull(points) : boxAround(points));
    }
  }
  return hulls.length > 0 ? hulls : null;
}

/** A ring is split into sectors. A shape without a hole, or with a gap in its ring, becomes the slices of a disc. */
export function traceRing(pixels: Pixels, threshold = ALPHA_THRESHOLD, segmentCount = 16, rays = 16): Hull[] | null {
  const hits = Array.from({ length: rays }, (_, ray) => opaqueRadii(pixels, threshold, ray / rays)).filter(
    (radii) => radii.length > 0,
  );
  if (hits.length < Math.max(4, rays / 2)) return null;
  const mean = (end: number) => hits.reduce((sum, radii) => sum + radii.at(end)!, 0) / hits.length;
  const [outer, inner] = [mean(-1), hits.length === rays ? mean(0) : 0];
  if (outer <= inner + 1) return null;

  const segments = Math.max(8, Math.trunc(segmentCount));
  return Array.from({ length: segments }, (_, index) => {
    const [from, to] = [direction(index / segments), direction((index + 1) / segments)];
    const rim = [from.times(outer), to.times(outer)];
    return inner > 0.5 ? [...rim, to.times(inner), from.times(inner)] : [new Vec2(), ...rim];
  });
}

const direction = (turns: number) => new Vec2(1, 0).rotated(2 * Math.PI * turns);

function opaquePoints(pixels: Pixels, threshold: number, corner: Point, side: number, step: number): Point[] {
  const { width, height } = pixels;
  const points: Point[] = [];
  for (let row = corner.y; row < Math.min(height, corner.y + side); row += step)
    for (let column = corner.x; column < Math.min(width, corner.x + side); column += step)
      if (alphaAt(pixels, column, row) > threshold) points.push({ x: column - width / 2, y: row - height / 2 });
  return points;
}

/** Radii of the opaque pixels along one ray from the middle, in ascending order. */
function opaqueRadii(pixels: Pixels, threshold: number, turns: number): number[] {
  const { width, height } = pixels;
  const way = direction(turns);
  const radii = Array.from({ length: Math.floor(Math.min(width, height) / 2) + 1 }, (_, radius) => radius);
  return radii.filter((radius) => {
    const [x, y] = [Math.floor(width / 2 + radius * way.x), Math.floor(height / 2 + radius * way.y)];
    return x >= 0 && x < width && y >= 0 && alphaAt(pixels, x, y) > threshold;
  });
}
