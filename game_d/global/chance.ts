import { random } from "#engine/time";

/**
 * Compares one random number with ascending thresholds: returns the index of the first one above it, or their number.
 */
export function drawBelow(thresholds: readonly number[]): number {
  const drawn = random();
  return thresholds.filter((threshold) => drawn >= threshold).length;
}
