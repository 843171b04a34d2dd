/*
 * Fills the canvas from a single opaque white pixel and records the mask as finished.
 */
import { updateFillRate } from "./fill-rate";
import type { KeltoMask } from "./kelto-mask";
import { saveSnapshot } from "./snapshots";

/** Opens the whole stone. */
export function fillShape(mask: KeltoMask): boolean {
  const { state } = mask;
  if (!state.canvas) return false;
  state.canvas.blit({ data: new Uint8Array(4).fill(255), width: 1, height: 1 });
  updateFillRate(mask);
  // Comes after the update, which emits no completion event once `fillComplete` is true.
  Object.assign(state, { fillRate: 1, fillComplete: true, valueDirty: true });
  saveSnapshot(mask);
  return true;
}
