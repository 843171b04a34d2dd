// Whether strokes reach the eye, and how a broken link is mended.
import { showPaint } from "./display";
import type { KeltoMask } from "./kelto-mask";
import { setupCanvas } from "./layout";
import { importPaint, restoreSnapshot } from "./snapshots";

/** Whether what is painted reaches the mask's sprite. */
export function verifyPaintLink({ state, maskSprite }: KeltoMask) {
  const rt = state.canvas?.texture.isValid ?? false;
  const maskShowsRt = rt && maskSprite?.frame === state.canvas?.frame;
  const maskVisible = (maskSprite?.color.a ?? 0) > 200;
  return { rt, maskShowsRt, maskVisible, linked: maskShowsRt && maskVisible };
}

/** An intact canvas keeps its paint. */
export function verifyAndRepairPaintLink(mask: KeltoMask, reason = "paintAtLocal"): boolean {
  if (!mask.state.paintRuntimeActive || !mask.state.inputEnabled) return false;
  if (!verifyPaintLink(mask).rt) rebuildCanvas(mask);
  showPaint(mask);
  const link = verifyPaintLink(mask);
  if (!link.linked) mask.warn(`verifyAndRepairPaintLink(${reason}) 未连通 ${JSON.stringify(link)}`);
  return link.linked;
}

/** The last stroke's snapshot is younger than the saved picture. */
export function rebuildCanvas(mask: KeltoMask): void {
  setupCanvas(mask, true);
  if (!restoreSnapshot(mask)) importPaint(mask, mask.viewTexture);
}
