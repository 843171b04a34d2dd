import { seededRandom } from "#engine/time";

let next = seededRandom(1);

export function seedChance(seed: number): void {
  next = seededRandom(seed);
}

/** True in this fraction of all calls. Never uses a random number if the fraction is 0. */
export const chance = (fraction: number): boolean => fraction > 0 && next() < fraction;

export const between = (from: number, to: number): number => from + next() * (to - from);

export const oneOf = <Item>(items: readonly Item[]): Item => items[Math.floor(next() * items.length)];
