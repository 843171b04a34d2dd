import type { Node, Scene } from "#engine/node";
import { KeltoMaskPaintStore } from "./mask/paint-store";

export const KELTO_LAYER_VALUATION = 1 << 20;
/** More than the largest canvas, so that no camera sees its neighbour's. */
export const KELTO_CANVAS_SLOT_STRIDE = 8000;
/** Followed by a mask's paint-state id. */
export const VALUATION_CANVAS_PREFIX = "_KeltoValuationCanvas_";

const slots = new Map<string, number>();
let nextSlot = 0;

/** The place, far from the visible world, of the canvas of one paint-state id. No number is given out twice. */
export function keltoAllocCanvasSlot(id: string): number {
  if (!slots.has(id)) slots.set(id, nextSlot++);
  return slots.get(id)!;
}

export function keltoReleaseCanvasSlot(id: string): void {
  slots.delete(id);
}

export function attachKeltoOffscreenNode(scene: Scene, node: Node): void {
  scene.addChild(node, 0);
}

export function keltoDestroyOffscreenCanvases(id: string, scene: Scene | null): void {
  scene?.getChildByName(VALUATION_CANVAS_PREFIX + id)?.destroy();
}

/** Forgets all that is kept for a mask that has gone. */
export function keltoCleanupPaintRuntime(id: string, scene: Scene | null): void {
  KeltoMaskPaintStore.clearState(id);
  keltoReleaseCanvasSlot(id);
  keltoDestroyOffscreenCanvases(id, scene);
}
