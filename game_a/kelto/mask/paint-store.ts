import type { Pixels } from "./pixels";

export interface PaintSnapshot {
  /** May be smaller than the canvas. */
  pixels: Pixels;
  fillRate: number;
  fillComplete: boolean;
}

const snapshots = new Map<string, PaintSnapshot>();

/** The latest snapshot for each mask and layout, in memory only. */
export class KeltoMaskPaintStore {
  static makeKey(stateId: string, layoutKey: string): string {
    return `${stateId}|${layoutKey}`;
  }

  static get(stateId: string, layoutKey: string): PaintSnapshot | null {
    return snapshots.get(KeltoMaskPaintStore.makeKey(stateId, layoutKey)) ?? null;
  }

  static set(stateId: string, layoutKey: string, snapshot: PaintSnapshot): void {
    snapshots.set(KeltoMaskPaintStore.makeKey(stateId, layoutKey), snapshot);
  }

  static clearEntry(stateId: string, layoutKey: string): void {
    snapshots.delete(KeltoMaskPaintStore.makeKey(stateId, layoutKey));
  }

  static clearState(stateId: string): void {
    const prefix = KeltoMaskPaintStore.makeKey(stateId, "");
    for (const key of snapshots.keys()) if (key.startsWith(prefix)) snapshots.delete(key);
  }

  static clearAll(): void {
    snapshots.clear();
  }
}
