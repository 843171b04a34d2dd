export type Rng = () => number;

/** FNV-1a hash of a text's UTF-16 code units. A number is only converted to 32 bits. */
export function hashSeed(seed: string | number): number {
  if (typeof seed === "number") return seed | 0;
  let hash = 0x811c9dc5;
  for (let index = 0; index < seed.length; index++) hash = Math.imul(hash ^ seed.charCodeAt(index), 0x01000193);
  return hash >>> 0;
}

/** The Mulberry32 generator. Never change it: saved stones are regenerated with it. */
export function makeRng(seed: number): Rng {
  let state = seed >>> 0;
  return () => {
    state = (state + 0x6d2b79f5) >>> 0;
    let mixed = Math.imul(state ^ (state >>> 15), state | 1);
    mixed ^= mixed + Math.imul(mixed ^ (mixed >>> 7), mixed | 61);
    return ((mixed ^ (mixed >>> 14)) >>> 0) / 2 ** 32;
  };
}

/** `draw` is from 0 to 1. Negative weights count as 0. */
export function pickByWeight<Row extends { weight: number }>(rows: readonly Row[], draw: number): Row | null {
  const weightOf = (row: Row) => Math.max(0, row.weight);
  let left = draw * rows.reduce((sum, row) => sum + weightOf(row), 0);
  for (const row of rows) {
    left -= weightOf(row);
    if (left <= 0) return row;
  }
  return rows.at(-1) ?? null;
}
