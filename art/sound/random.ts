export type Random = () => number;

/** Random numbers from 0 to 1. The same seed gives the same sequence. */
export function randomFrom(seed: number): Random {
  let state = Math.imul(seed + 1, 0x9e3779b1) | 1;
  return () => {
    state ^= state << 13;
    state ^= state >>> 17;
    state ^= state << 5;
    return (state >>> 0) / 4294967296;
  };
}

/** A random number from -1 to 1, usually near 0. */
export const around = (random: Random) => (random() + random() + random()) * (2 / 3) - 1;

export const between = (random: Random, low: number, high: number) => low + (high - low) * random();

export function seedOf(text: string): number {
  let seed = 7;
  for (const letter of text) seed = (Math.imul(seed, 31) + letter.codePointAt(0)!) | 0;
  return seed;
}
