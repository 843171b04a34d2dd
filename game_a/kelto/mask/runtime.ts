// Starts and ends the time in which a mask has a canvas to paint on.
import { screen } from "#engine/draw";
import { loop } from "#engine/time";
import { KeltoLog } from "../debug/log";
import { keltoTexDebugId } from "../debug/shape-read";
import { isKeltoRuntime } from "../edit-mode";
import { show, showClosed, showPaint, showSkinned } from "./display";
import { fillShape } from "./fill-shape";
import type { KeltoMask } from "./kelto-mask";
import { setupCanvas } from "./layout";
import { refreshTouches } from "./own-touches";
import { rebuildCanvas } from "./paint-link";
import { baseShapeOf } from "./shape";
import { exportPaint, importPaint, restoreSnapshot } from "./snapshots";
import { finishStroke } from "./strokes";
import { bindViewTexture } from "./view";

export function enterPaintRuntime(mask: KeltoMask, force: boolean): boolean {
  const { state } = mask;
  if (!isKeltoRuntime()) return false;
  if (!force && state.canvas?.texture.isValid) return true;
  const shape = baseShapeOf(mask);
  if (!shape || !mask.maskSprite || !mask.node.scene) {
    mask.warn(`enterPaintRuntime: ${shape ? "BrushCanvas 未就绪" : "无基础形状"}`);
    return false;
  }
  state.paintRuntimeActive = true;
  refreshHooks(mask);
  setupCanvas(mask, true, shape);
  if (state.skinned) fillShape(mask);
  else if (!importPaint(mask, mask.viewTexture)) restoreSnapshot(mask);
  return true;
}

/** With `promote` the painted picture becomes the saved view. Otherwise the caller must set a view next. */
export function leavePaintRuntime(mask: KeltoMask, promote: boolean): void {
  const { state } = mask;
  if (!state.paintRuntimeActive) return;
  if (promote && state.skinned) showSkinned(mask);
  else if (promote) bindViewTexture(mask, exportPaint(mask));
  state.canvas?.destroy();
  Object.assign(state, { canvas: null, paintRuntimeActive: false, layoutKey: "" });
  refreshHooks(mask);
}

export function setEditingEnabled(mask: KeltoMask, on: boolean): void {
  const wasOn = mask.state.inputEnabled;
  if (!on && !wasOn) return;
  mask.state.inputEnabled = on;
  refreshTouches(mask);
  if (on) {
    // While editing is under way, creating a new canvas would lose its strokes.
    const ok = enterPaintRuntime(mask, !wasOn);
    const facts = `rt=${keltoTexDebugId(mask.paintRT)} mask=${mask.maskContentWidth}x${mask.maskContentHeight}`;
    KeltoLog.debug("paint", `setEditingEnabled(true) ok=${ok} ${facts} external=${mask.externalPaintInput}`);
    return;
  }
  finishStroke(mask);
  leavePaintRuntime(mask, true);
  applyViewDisplay(mask);
}

/** What is shown while the mask isn't edited: everything open, the saved windows, or nothing open. */
export function applyViewDisplay(mask: KeltoMask): void {
  const { state } = mask;
  if (!isKeltoRuntime() || state.inputEnabled) return;
  leavePaintRuntime(mask, false);
  if (state.skinned) showSkinned(mask);
  else if (state.viewFrame?.isValid) show(mask, state.viewFrame);
  else showClosed(mask);
}

/** Subscribes to frame events only while the mask is enabled and has a canvas. */
export function refreshHooks(mask: KeltoMask): void {
  loop.offAll(mask);
  screen.offAll(mask);
  if (!mask.isRunning || !mask.state.paintRuntimeActive) return;
  loop.on("beforeDraw", () => drawStamps(mask), mask);
  screen.on("restored", () => rebuildCanvas(mask), mask);
}

function drawStamps(mask: KeltoMask): void {
  mask.state.canvas?.draw();
  mask.state.stampsThisFrame = 0;
  showPaint(mask);
}
