// Determines a mask's shape and size, and creates the canvas for them.
import type { Frame } from "#engine/draw";
import type { Size } from "#engine/math";
import { KeltoLog } from "../debug/log";
import { diagnoseTex2DShapeReadIfDebug } from "../debug/shape-read";
import { isKeltoRuntime } from "../edit-mode";
import { KeltoBrushCanvas } from "./brush-canvas";
import { showPaint, showPreview } from "./display";
import { initValidCells, resetFillProgress } from "./fill-rate";
import type { KeltoMask } from "./kelto-mask";
import { baseShapeOf, canvasSizeFor } from "./shape";
import { restoreSnapshot } from "./snapshots";

export function applyBaseShape(mask: KeltoMask, shape: Frame, maskSize: Size, outline: Size): void {
  const { shapeRef, maskSprite, state } = mask;
  state.lastShape = shape;
  // Each side is chosen separately, and 0 counts as missing: an outline of 0 by 200 with a mask
  // size of 360 by 360 gives 360 by 200. If a side is still 0, the node keeps its size.
  const width = outline.width || maskSize.width || (maskSprite?.node.width ?? 0);
  const height = outline.height || maskSize.height || (maskSprite?.node.height ?? 0);
  if (shapeRef) Object.assign(shapeRef, { sizing: "node", frame: shape });
  if (width > 0 && height > 0) shapeRef?.node.setSize(width, height);
  if (!isKeltoRuntime()) showPreview(mask);
}

/** Creates a new canvas if the layout has changed, and restores what was painted in that layout. `force` clears it. */
export function setupCanvas(mask: KeltoMask, force = false, shape = baseShapeOf(mask)): void {
  const { state, maskSprite } = mask;
  if (!maskSprite || !shape) {
    console.warn(`[KeltoMask] setupCanvas: ${maskSprite ? "基础形状 spriteFrame 为空" : "maskSprite 未绑定"}`);
    return;
  }
  if (!state.paintRuntimeActive) return;
  const key = layoutKeyOf(mask, shape);
  // `update` calls this while editing, so an unchanged layout must end here or the canvas would be
  // rebuilt each time.
  if (!force && key === state.layoutKey && state.canvas?.texture.isValid) return;
  state.canvas?.destroy();
  state.layoutKey = key;
  // Must precede `initValidCells`, which ignores a shape other than `lastShape`; this also ends
  // retries for an earlier shape.
  state.lastShape = shape;
  state.canvasSize = canvasSizeFor(mask, shape);
  state.canvas = new KeltoBrushCanvas(mask.node.name, shape, state.canvasSize);
  diagnoseTex2DShapeReadIfDebug(shape.texture, `${mask.node.name} sf=${shape.name}`, KeltoLog.isEnabled("mask"));
  initValidCells(mask, shape);
  // Reset before restoring, or the rate that comes back with a snapshot would be wiped.
  resetFillProgress(mask);
  if (!force) restoreSnapshot(mask);
  showPaint(mask);
}

/**
 * Sizes are rounded, so tiny changes don't cost a new canvas. A shape named "disc" of 180 by 180
 * on a node of 360.2 by 360 gives "disc|180x180|360x360|512".
 */
function layoutKeyOf({ maskSprite, maxCanvasSize }: KeltoMask, shape: Frame): string {
  const sizeText = ({ width, height }: Size) => `${Math.round(width)}x${Math.round(height)}`;
  return [shape.name || shape.texture.id, sizeText(shape), sizeText(maskSprite!.node), maxCanvasSize].join("|");
}
