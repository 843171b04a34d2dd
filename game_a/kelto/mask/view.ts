// Manages the saved picture of the windows that a mask shows while it isn't edited.
import { Frame, type Texture } from "#engine/draw";
import { freeMaskTexIfUnused } from "../store/texture-cache";
import { show } from "./display";
import type { KeltoMask } from "./kelto-mask";
import { estimateFillRateFromPixels } from "./pixels";
import { readTex2DPixels } from "./read-pixels";
import { ensureBrushReady } from "./shape";
import { importPaint } from "./snapshots";

/** Fill rate above which it counts as complete. Lower than 1, since it refers to the picture's whole square. */
const COMPLETE_SHARE = 0.95;

/** While editing, the texture is copied into the canvas and the saved view stays unchanged. */
export function applyStaticMaskTexture(mask: KeltoMask, texture: Texture | null): boolean {
  if (!texture?.isValid || !mask.maskSprite?.node.isValid) return false;
  if (mask.state.inputEnabled) return importPaint(mask, texture);
  bindViewTexture(mask, texture);
  show(mask, mask.state.viewFrame);
  return true;
}

export function bindViewTexture(mask: KeltoMask, texture: Texture | null): void {
  const { state } = mask;
  if (!texture) return;
  ensureBrushReady(mask);
  replaceView(mask, new Frame(texture));
  state.skinned = false;
  const pixels = readTex2DPixels(texture);
  if (!pixels) return;
  state.fillRate = estimateFillRateFromPixels(pixels);
  state.fillComplete = state.fillRate >= COMPLETE_SHARE;
}

export function replaceView(mask: KeltoMask, frame: Frame | null): void {
  const replaced = mask.viewTexture;
  mask.state.viewFrame = frame;
  freeMaskTexIfUnused(replaced);
}
