import { random } from "#engine/time";
import { verifyNumber } from "./values";

const HIGHEST_FACE = 6;

export function randomFloat(a: unknown, b: unknown): number {
  const from = verifyNumber(a);
  return from + random() * (verifyNumber(b) - from);
}

/**
 * Rounded, so that the two bounds are half as likely as the numbers between them. The weights in the tables take this
 * into account.
 */
export function randomInt(a: unknown, b: unknown): number {
  return Math.round(randomFloat(a, b));
}

/** Different integers from `min` to `max` in random order. Without `count` it returns all. */
export function randomIntArr(min: number, max: number, count?: number): number[] {
  const [least, greatest] = [Math.ceil(min), Math.floor(max)];
  const range = Math.max(0, greatest - least + 1);
  if (count === undefined || count >= range) {
    const all = Array.from({ length: range }, (_, at) => least + at);
    shuffle(all);
    return all;
  }
  const drawn = new Set<number>();
  while (drawn.size < count) drawn.add(randomInt(least, greatest));
  return [...drawn];
}

/** In place. */
export function shuffle(list: unknown[]): void {
  for (let last = list.length - 1; last > 0; last--) {
    const other = Math.floor(random() * (last + 1));
    [list[last], list[other]] = [list[other], list[last]];
  }
}

/** Accepts a probability up to 1, or a percentage above 1. */
export function isTriggerProb(chance: number | null | undefined): boolean {
  const share = chance && chance > 1 ? chance / 100 : chance;
  const drawn = random();
  if (!share || share <= 0) return false;
  return share >= 1 || drawn <= share;
}

/** Null if there is nothing to draw. */
export function getWeightIndex(weights: readonly number[]): number | null {
  let total = 0;
  const sums = weights.map((weight) => {
    total += weight;
    return total;
  });
  const drawn = randomInt(1, total);
  const index = sums.findIndex((sum) => sum >= drawn);
  return index < 0 ? null : index;
}

export function getWeightValue<Value>(weights: readonly number[], values: readonly Value[]): Value | undefined {
  const index = getWeightIndex(weights);
  return index === null ? undefined : values[index];
}

/** Random dice with this total, as far as possible with `count` dice. */
export function getRandomDiceArr(total: number, count = 6): number[] {
  const dice = Array<number>(count).fill(1);
  let remaining = Math.min(total, HIGHEST_FACE * count) - count;
  while (remaining > 0) {
    const die = randomInt(0, count - 1);
    const step = Math.min(randomInt(1, HIGHEST_FACE - 1), HIGHEST_FACE - dice[die], remaining);
    dice[die] += step;
    remaining -= step;
  }
  return dice;
}
