import { random } from "#engine/time";

/** One random number against rising thresholds: the index of the first above it, or their count. */
export function drawBelow(thresholds: readonly number[]): number {
  const drawn = random();
  return thresholds.filter((threshold) => drawn >= threshold).length;
}
