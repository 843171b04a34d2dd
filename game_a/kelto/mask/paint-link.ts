// Checks that the mask's sprite shows the canvas that strokes paint on, and repairs it if not.
import { showPaint } from "./display";
import type { KeltoMask } from "./kelto-mask";
import { setupCanvas } from "./layout";
import { importPaint, replacePaint, restoreSnapshot } from "./snapshots";

/** Reports whether the sprite shows what is painted. */
export function verifyPaintLink({ state, maskSprite }: KeltoMask) {
  const rt = state.canvas?.texture.isValid ?? false;
  const maskShowsRt = rt && maskSprite?.frame === state.canvas?.frame;
  const maskVisible = (maskSprite?.color.a ?? 0) > 200;
  return { rt, maskShowsRt, maskVisible, linked: maskShowsRt && maskVisible };
}

/** Keeps the paint if the canvas itself is intact. */
export function verifyAndRepairPaintLink(mask: KeltoMask, reason = "paintAtLocal"): boolean {
  if (!mask.state.paintRuntimeActive || !mask.state.inputEnabled) return false;
  if (!verifyPaintLink(mask).rt) rebuildCanvas(mask);
  showPaint(mask);
  const link = verifyPaintLink(mask);
  if (!link.linked) mask.warn(`verifyAndRepairPaintLink(${reason}) 未连通 ${JSON.stringify(link)}`);
  return link.linked;
}

/**
 * Restores what the lost canvas held when it was last read, also in the middle of a stroke; otherwise the last stroke's
 * snapshot, which is newer than the saved picture.
 */
export function rebuildCanvas(mask: KeltoMask): void {
  const { canvas, layoutKey } = mask.state;
  const painted = canvas?.lastRead;
  setupCanvas(mask, true);
  if (painted && layoutKey === mask.state.layoutKey) replacePaint(mask, painted);
  else if (!restoreSnapshot(mask)) importPaint(mask, mask.viewTexture);
}
