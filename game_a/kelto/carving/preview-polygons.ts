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

/** What a jade type takes of a stone, on its picture at its own size. A picture that can't be read takes its whole box. */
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
