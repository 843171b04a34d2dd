import type { Frame } from "#engine/draw";
import {
  computeHullFromSpriteFrame,
  computeRingSubHullsFromSpriteFrame,
  fallbackRectHull,
  type Hull,
  layOnPicture,
} from "../geometry";
import { JadeRes } from "../jade";
import { PREVIEW_RING_SEGMENTS } from "../tuning";

const known = new WeakMap<Frame, Hull[]>();

/**
 * The area that a type of carving covers, relative to its picture at full size. The whole box if that can't be read.
 */
export function previewPolygons(type: string, frame: Frame): Hull[] {
  const polygons = known.get(frame) ?? trace(type, frame);
  if (polygons.length === 0) return [fallbackRectHull(frame)];
  known.set(frame, polygons);
  return polygons;
}

function trace(type: string, frame: Frame): Hull[] {
  const result = JadeRes.previewNeedsSubHulls(type)
    ? computeRingSubHullsFromSpriteFrame(frame, undefined, PREVIEW_RING_SEGMENTS)
    : computeHullFromSpriteFrame(frame);
  return result ? layOnPicture(result, frame) : [];
}
