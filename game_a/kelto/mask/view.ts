// What the mask's sprite shows. Its alpha is where the stone is open.
import { Frame, Sprite, type Texture } from "#engine/draw";
import { Color } from "#engine/math";
import { isKeltoRuntime } from "../edit-mode";
import { freeMaskTexIfUnused } from "../store/texture-cache";
import { resetFillProgress } from "./fill-rate";
import type { KeltoMask } from "./kelto-mask";
import { baseShapeOf } from "./layout";
import { estimateFillRateFromPixels } from "./pixels";
import { readTex2DPixels } from "./read-pixels";
import { ensureBrushReady, leavePaintRuntime } from "./runtime";
import { importPaint } from "./snapshots";

const UNSEEN = Color.WHITE.withAlpha(0);
/** Of a saved picture's whole square, not of the stone in it. */
const COMPLETE_SHARE = 0.95;

/** Outside editing: all open, the saved windows, or nothing open. */
export function applyViewDisplay(mask: KeltoMask): void {
  const { state } = mask;
  if (!isKeltoRuntime() || state.inputEnabled) return;
  leavePaintRuntime(mask, false);
  if (state.skinned) showSkinned(mask);
  else if (state.viewFrame?.isValid) show(mask, state.viewFrame);
  else showClosed(mask);
}

/** While editing, the texture goes into the paint and the view stays as it is. */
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

export function showPaint(mask: KeltoMask): void {
  if (mask.state.canvas) show(mask, mask.state.canvas.frame);
}

export function showSkinned(mask: KeltoMask): void {
  const outline = mask.stone?.outlineNode?.getComponent(Sprite)?.frame ?? mask.shapeRef?.frame;
  if (!outline) return;
  show(mask, outline);
  Object.assign(mask.state, { fillRate: 1, fillComplete: true });
}

/** While scenes are authored, the whole shape is open. */
export function showPreview(mask: KeltoMask): void {
  show(mask, baseShapeOf(mask));
  resetFillProgress(mask);
}

function showClosed(mask: KeltoMask): void {
  show(mask, mask.shapeRef?.frame ?? null, UNSEEN);
  resetFillProgress(mask);
}

function show({ maskSprite }: KeltoMask, frame: Frame | null, color = Color.WHITE): void {
  if (!maskSprite || (maskSprite.frame === frame && maskSprite.color === color)) return;
  Object.assign(maskSprite, { sizing: "node", frame, color, enabled: true });
}
