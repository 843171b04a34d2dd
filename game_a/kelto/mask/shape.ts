// A mask's shape, and the canvas size for it.
import { type Frame, Sprite } from "#engine/draw";
import type { Size } from "#engine/math";
import { isKeltoRuntime } from "../edit-mode";
import type { KeltoMask } from "./kelto-mask";

export function baseShapeOf({ shapeRef, maskSprite, stone, state }: KeltoMask): Frame | null {
  const shown = maskSprite?.frame;
  const ownFrame = shown === state.viewFrame || shown === state.canvas?.frame ? null : shown;
  return shapeRef?.frame ?? state.lastShape ?? ownFrame ?? stone?.outlineNode?.getComponent(Sprite)?.frame ?? null;
}

/** One pixel per unit of the mask, up to `maxCanvasSize`. */
export function canvasSizeFor({ maskSprite, maxCanvasSize }: KeltoMask, shape: Frame): Size {
  const [width, height] = [maskSprite?.node.width || shape.width, maskSprite?.node.height || shape.height];
  const scale = Math.min(1, maxCanvasSize / Math.max(width, height));
  return { width: Math.max(1, Math.round(width * scale)), height: Math.max(1, Math.round(height * scale)) };
}

/** Sets the canvas size, also for a mask that isn't being painted on. */
export function ensureBrushReady(mask: KeltoMask): boolean {
  const shape = baseShapeOf(mask);
  if (!isKeltoRuntime() || !shape || !mask.node.scene) return false;
  if (mask.state.canvasSize.width === 0) mask.state.canvasSize = canvasSizeFor(mask, shape);
  return true;
}
