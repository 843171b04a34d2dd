import { Core } from "../core";
import type { DataKey } from "../save/data-name";
import type { CountData } from "../save/records";

type TriesKey = DataKey<CountData | null>;

/** The remaining attempts in a workshop. If it wasn't opened before, the count is full. */
export function getTries(key: TriesKey): CountData {
  return Core.data.get(key) ?? fill(key, Core.config.getConstantConfig("InitialCutsNum"));
}

/** Called when a video was watched for it. */
export function refillTries(key: TriesKey): void {
  fill(key, Core.config.getConstantConfig("CutsReplenishNum"));
}

function fill(key: TriesKey, count: number): CountData {
  const value = { currNum: count, maxNum: count };
  Core.data.set(key, { value });
  return value;
}
