// Measures the fraction of the skin that is scraped off, on a grid of cells.
import type { Frame } from "#engine/draw";
import { clock } from "#engine/time";
import { KeltoLog } from "../debug/log";
import { diagnoseTex2DShapeRead } from "../debug/shape-read";
import { STENCIL_THRESHOLD } from "./brush-canvas";
import { type Cells, cellsLookSuspect, findValidCells, type ValuationGrid } from "./cells";
import type { KeltoMask } from "./kelto-mask";
import { KELTO_MASK_EVENT_FILL_COMPLETE } from "./mask-state";
import { readFramePixels } from "./read-pixels";

const RETRIES = 8;
const RETRY_SECONDS = 0.1;

/** Cached, since all stones of one shape have the same cells. */
const knownCells = new WeakMap<Frame, { key: string; cells: Cells }>();

export function initValidCells(mask: KeltoMask, shape: Frame, retriesLeft = RETRIES): void {
  const { state, node } = mask;
  if (shape !== state.lastShape) return;
  state.cells = cellsOf(mask, shape);
  if (state.cells?.totalValid) return;
  if (retriesLeft > 0) {
    KeltoLog.warn("mask", `${node.name} _initValidCells 有效格=0，剩余重试=${retriesLeft - 1}`);
    mask.scheduleOnce(() => initValidCells(mask, shape, retriesLeft - 1), RETRY_SECONDS);
    return;
  }
  diagnoseTex2DShapeRead(shape.texture, `${node.name} _initValidCells 失败 sf=${shape.name}`);
  KeltoLog.error("mask", `${node.name} _initValidCells 放弃：fillRate / buildValuationGrid 将无法计算。`);
}

function cellsOf({ state: { canvasSize }, gridResolution }: KeltoMask, shape: Frame): Cells | null {
  const key = [canvasSize.width, canvasSize.height, gridResolution].join();
  const known = knownCells.get(shape);
  if (known?.key === key) return known.cells;
  const pixels = readFramePixels(shape);
  if (!pixels) return null;
  const cells = findValidCells(pixels, canvasSize, gridResolution, Math.round(255 * STENCIL_THRESHOLD));
  knownCells.set(shape, { key, cells });
  return cells;
}

/** Keeps the last rate if there is no canvas, or the shape has no cells. */
export function updateFillRate(mask: KeltoMask, reason = "绘制中"): void {
  const { state } = mask;
  const { cells } = state;
  state.lastSampleTime = clock.now;
  if (!cells || cellsLookSuspect(cells)) return;
  const painted = state.canvas?.paintedCells(cells)?.middles;
  if (painted === undefined) return;
  const fillRate = painted / cells.totalValid;
  state.fillRate = fillRate;
  KeltoLog.debug("paint", `开窗完成率 ${(fillRate * 100).toFixed(1)}% (${painted}/${cells.totalValid}) [${reason}]`);
  if (state.fillComplete || fillRate < mask.fillThreshold) return;
  state.fillComplete = true;
  mask.node.emit(KELTO_MASK_EVENT_FILL_COMPLETE, mask, { fillRate });
}

/** Reading the canvas back from the GPU is slow, so this happens at most once per `sampleInterval`. */
export function requestFillSample(mask: KeltoMask): void {
  const { state } = mask;
  if (state.samplePending || state.fillComplete) return;
  state.samplePending = true;
  const sample = () => {
    state.samplePending = false;
    updateFillRate(mask);
  };
  mask.scheduleOnce(sample, Math.max(0, mask.sampleInterval - (clock.now - state.lastSampleTime) / 1000));
}

/** Returns the last rate if the mask is destroyed in the meantime. */
export async function awaitFillRateSample(mask: KeltoMask, delay: number): Promise<number> {
  if (await mask.wait(delay)) updateFillRate(mask);
  return mask.state.fillRate;
}

export function resetFillProgress({ state }: KeltoMask): void {
  Object.assign(state, { fillRate: 0, fillComplete: false, lastSampleTime: -Infinity });
}

export function buildValuationGrid(mask: KeltoMask): ValuationGrid | null {
  const { cells, canvas } = mask.state;
  if (!cells?.totalValid) return null;
  const painted = canvas?.paintedCells(cells)?.anywhere.slice();
  if (!painted) return null;
  return { ...cells, maskW: mask.maskContentWidth, maskH: mask.maskContentHeight, painted };
}
