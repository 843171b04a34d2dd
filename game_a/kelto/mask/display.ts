// Chooses the picture that the mask's sprite shows. Its alpha is where the stone is open.
import { type Frame, Sprite } from "#engine/draw";
import { Color } from "#engine/math";
import { resetFillProgress } from "./fill-rate";
import type { KeltoMask } from "./kelto-mask";
import { baseShapeOf } from "./shape";

const UNSEEN = Color.WHITE.withAlpha(0);

export function showPaint(mask: KeltoMask): void {
  if (mask.state.canvas) show(mask, mask.state.canvas.frame);
}

export function showSkinned(mask: KeltoMask): void {
  const outline = mask.stone?.outlineNode?.getComponent(Sprite)?.frame ?? mask.shapeRef?.frame;
  if (!outline) return;
  show(mask, outline);
  Object.assign(mask.state, { fillRate: 1, fillComplete: true });
}

/** In the scene editor the whole shape is open. */
export function showPreview(mask: KeltoMask): void {
  show(mask, baseShapeOf(mask));
  resetFillProgress(mask);
}

export function showClosed(mask: KeltoMask): void {
  show(mask, mask.shapeRef?.frame ?? null, UNSEEN);
  resetFillProgress(mask);
}

export function show({ maskSprite }: KeltoMask, frame: Frame | null, color = Color.WHITE): void {
  if (!maskSprite || (maskSprite.frame === frame && maskSprite.color === color)) return;
  Object.assign(maskSprite, { sizing: "node", frame, color, enabled: true });
}
