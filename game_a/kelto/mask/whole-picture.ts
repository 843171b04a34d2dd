// What is written into the canvas at once, without a finger: a slit, everything, nothing.
import type { Point } from "#engine/math";
import { KeltoLog } from "../debug/log";
import { resetFillProgress, updateFillRate } from "./fill-rate";
import { walkHoles } from "./hole-walk";
import type { KeltoMask } from "./kelto-mask";
import { KeltoMaskPaintStore } from "./paint-store";
import { blankPixels, stampCircleOnPixels } from "./pixels";
import { enterPaintRuntime } from "./runtime";
import { replacePaint, saveSnapshot } from "./snapshots";
import { endStroke } from "./strokes";

export function applyRandomCircularHoles(mask: KeltoMask, count: number, seed: number): void {
  if (count <= 0 || !enterPaintRuntime(mask, false)) return;
  const { cells, canvasSize } = mask.state;
  if (!cells?.totalValid) {
    mask.warn("applyRandomCircularHoles: 无可用中心格");
    return;
  }
  const { holes, radius, truncatedAt, edgeRetries } = walkHoles(cells, canvasSize, count, seed);
  const picture = blankPixels(canvasSize.width, canvasSize.height);
  for (const { x, y } of holes) stampCircleOnPixels(picture, x, picture.height - 1 - y, radius);
  replacePaint(mask, picture);

  const path = holes.map(({ x, y }: Point) => `(${x.toFixed(0)},${y.toFixed(0)})`).join(" ");
  const outcome = `stamped=${holes.length} truncatedAt=${truncatedAt} edgeRetries=${edgeRetries}`;
  KeltoLog.debug("mask", `applyRandomCircularHoles seed=${seed} count=${count} ${outcome} ${path}`);
}

/** Leaves a stone alone that has been painted in this layout. */
export function ensureRandomHoles(mask: KeltoMask, count: number, seed: number): void {
  const { layoutKey } = mask.state;
  if (layoutKey && !KeltoMaskPaintStore.get(mask.getPaintStateId(), layoutKey))
    applyRandomCircularHoles(mask, count, seed);
}

export function fillShape(mask: KeltoMask): boolean {
  const { state } = mask;
  if (!state.canvas) return false;
  state.canvas.blit({ data: new Uint8Array(4).fill(255), width: 1, height: 1 });
  updateFillRate(mask);
  Object.assign(state, { fillRate: 1, fillComplete: true, valueDirty: true });
  saveSnapshot(mask);
  return true;
}

export function clear(mask: KeltoMask): void {
  const { state } = mask;
  state.canvas?.clear();
  endStroke(mask);
  KeltoMaskPaintStore.clearEntry(mask.getPaintStateId(), state.layoutKey);
  state.valueDirty = true;
  resetFillProgress(mask);
}
