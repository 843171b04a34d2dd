import { Core } from "../core";
import type { DataKey } from "../save/data-name";
import type { CountData } from "../save/records";

type TriesKey = DataKey<CountData | null>;

/** The cuts or carvings that are left in a workshop, which opens with a full count. */
export function getTries(key: TriesKey): CountData {
  return Core.data.get(key) ?? fill(key, Core.config.getConstantConfig("InitialCutsNum"));
}

/** Paid with a video. */
export function refillTries(key: TriesKey): void {
  fill(key, Core.config.getConstantConfig("CutsReplenishNum"));
}

function fill(key: TriesKey, count: number): CountData {
  const value = { currNum: count, maxNum: count };
  Core.data.set(key, { value });
  return value;
}
