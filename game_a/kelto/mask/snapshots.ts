// Saves and restores the canvas: as snapshots in memory, and as textures for the store.
import type { Texture } from "#engine/draw";
import { KeltoLog } from "../debug/log";
import { PAINT_STORE_SCALE, STORAGE_MASK_SCALE } from "../tuning";
import { updateFillRate } from "./fill-rate";
import type { KeltoMask } from "./kelto-mask";
import { KeltoMaskPaintStore } from "./paint-store";
import { growMask, type Pixels, shrinkMask } from "./pixels";
import { readTex2DPixels, textureOf } from "./read-pixels";

/** Returns a new, smaller texture of the paint, which the caller must destroy. */
export function exportPaint({ state }: KeltoMask): Texture | null {
  const paint = state.canvas?.read() ?? state.canvas?.lastRead;
  const small = paint && shrinkMask(paint, STORAGE_MASK_SCALE);
  return small ? textureOf(small) : null;
}

export function importPaint(mask: KeltoMask, texture: Texture | null): boolean {
  const { canvas, canvasSize } = mask.state;
  const saved = canvas && readTex2DPixels(texture);
  const pixels = saved && growMask(saved, canvasSize);
  if (!pixels) return false;
  const [from, to] = [saved, pixels].map(({ width, height }) => `${width}x${height}`);
  if (from !== to) KeltoLog.debug("mask", `${mask.node.name} import 尺寸 ${from} → 重采样到 ${to}`);
  replacePaint(mask, pixels);
  return true;
}

export function replacePaint(mask: KeltoMask, pixels: Pixels): void {
  mask.state.canvas?.blit(pixels);
  updateFillRate(mask);
  saveSnapshot(mask);
  mask.state.valueDirty = true;
}

export function saveSnapshot(mask: KeltoMask): void {
  const { canvas, layoutKey, fillRate, fillComplete } = mask.state;
  const paint = canvas?.read();
  const pixels = paint && shrinkMask(paint, PAINT_STORE_SCALE);
  if (pixels) KeltoMaskPaintStore.set(mask.getPaintStateId(), layoutKey, { pixels, fillRate, fillComplete });
}

export function restoreSnapshot(mask: KeltoMask): boolean {
  const { state } = mask;
  const snapshot = KeltoMaskPaintStore.get(mask.getPaintStateId(), state.layoutKey);
  const pixels = snapshot && growMask(snapshot.pixels, state.canvasSize);
  if (!pixels || !state.canvas) return false;
  state.canvas.blit(pixels);
  state.fillRate = snapshot.fillRate;
  state.fillComplete = snapshot.fillComplete;
  return true;
}
