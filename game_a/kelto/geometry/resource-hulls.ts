// Hulls of pictures by asset path, cached: each picture is traced once, with the threshold of the first call.
import type { Frame } from "#engine/draw";
import { JadeRes } from "../jade/jade-res";
import {
  computeHullFromSpriteFrame,
  computeRingSubHullsFromSpriteFrame,
  computeSubHullsFromSpriteFrame,
  type HullResult,
  type SubHullResult,
} from "./frame-hulls";

const known = new Map<string, Promise<unknown>>();

export function computeHullFromResource(path: string, threshold?: number): Promise<HullResult | null> {
  return traceOnce(path, path, "凸包", (frame) => computeHullFromSpriteFrame(frame, threshold));
}

export function computeSubHullsFromResource(
  path: string,
  threshold?: number,
  tile = 32,
  step = 1,
): Promise<SubHullResult | null> {
  const trace = (frame: Frame) => computeSubHullsFromSpriteFrame(frame, threshold, tile, step);
  return traceOnce(path, `${path}|${tile}|${step}`, "子凸包", trace);
}

export function computeRingSubHullsFromResource(
  path: string,
  threshold?: number,
  segments = 16,
  rays = 16,
): Promise<SubHullResult | null> {
  const trace = (frame: Frame) => computeRingSubHullsFromSpriteFrame(frame, threshold, segments, rays);
  return traceOnce(path, `${path}|ring|${segments}|${rays}`, "环形子凸包", trace);
}

export function clearHullCache(): void {
  known.clear();
}

/** Failures aren't cached, so the next call tries again. */
async function traceOnce<Result>(
  path: string,
  key: string,
  kind: string,
  trace: (frame: Frame) => Result | null,
): Promise<Result | null> {
  if (!path) return null;
  if (known.has(key)) return known.get(key) as Promise<Result | null>;
  const isUrl = path.includes("://");
  const tracing = JadeRes.loadSpriteFrame(isUrl ? path : `resources://${path}`).then((frame) => {
    if (!frame && !isUrl) console.warn(`[KeltoConvexHull] resources.load 失败 path=${path}`);
    return frame && trace(frame);
  });
  known.set(key, tracing);
  const result = await tracing;
  if (result) return result;
  if (known.get(key) === tracing) known.delete(key);
  console.warn(`[KeltoConvexHull] ${kind}计算失败 path=${path}`);
  return null;
}
