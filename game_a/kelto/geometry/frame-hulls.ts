// Hulls traced from pictures, and their conversion to the space of the nodes that show them.
import type { Frame } from "#engine/draw";
import type { Size } from "#engine/math";
import type { Pixels } from "../mask/pixels";
import { readFramePixels } from "../mask/read-pixels";
import type { Hull } from "./polygons";
import { traceHull, traceRing, traceTiles } from "./trace";

/** In pixels of the frame's texture, y down. */
interface Sampled extends Size {
  /** Size before transparent borders were trimmed. */
  originalWidth: number;
  originalHeight: number;
  /** Offset of the sampled area's middle from the middle of the untrimmed picture. */
  offsetX: number;
  offsetY: number;
}

export interface HullResult extends Sampled {
  points: Hull;
}

export interface SubHullResult extends Sampled {
  subHulls: Hull[];
}

export function computeHullFromSpriteFrame(frame: Frame, threshold?: number): HullResult | null {
  const points = traced(frame, (pixels) => traceHull(pixels, threshold));
  return points && { points, ...measure(frame) };
}

export function computeSubHullsFromSpriteFrame(
  frame: Frame,
  threshold?: number,
  tile?: number,
  step?: number,
): SubHullResult | null {
  const subHulls = traced(frame, (pixels) => traceTiles(pixels, threshold, tile, step));
  return subHulls && { subHulls, ...measure(frame) };
}

export function computeRingSubHullsFromSpriteFrame(
  frame: Frame,
  threshold?: number,
  segments?: number,
  rays?: number,
): SubHullResult | null {
  const subHulls = traced(frame, (pixels) => traceRing(pixels, threshold, segments, rays));
  return subHulls && { subHulls, ...measure(frame) };
}

/**
 * Scales hulls to a picture that is shown at `size`: origin in its middle, y UP. Drops hulls with less than 3 corners.
 */
export function layOnPicture(result: HullResult | SubHullResult, { width, height }: Size): Hull[] {
  const { offsetX, offsetY, originalWidth, originalHeight } = result;
  const polygons = ("points" in result ? [result.points] : result.subHulls).filter((hull) => hull.length >= 3);
  return polygons.map((hull) =>
    hull.map(({ x, y }) => ({
      x: ((x + offsetX) * width) / originalWidth,
      y: (-(y + offsetY) * height) / originalHeight,
    })),
  );
}

function traced<Found>(frame: Frame, trace: (pixels: Pixels) => Found | null): Found | null {
  const pixels = readFramePixels(frame);
  return pixels && trace(pixels);
}

function measure({ rect: { width, height }, untrimmed }: Frame): Sampled {
  return {
    width,
    height,
    originalWidth: untrimmed.width,
    originalHeight: untrimmed.height,
    offsetX: untrimmed.x + (width - untrimmed.width) / 2,
    offsetY: untrimmed.y + (height - untrimmed.height) / 2,
  };
}
