let source = Math.random;

/**
 * Returns a number in [0, 1). All random numbers that affect the game must come from here, so that a seed makes it
 * reproducible.
 */
export function random(): number {
  return source();
}

export function pick<Item>(items: readonly Item[]): Item {
  return items[Math.floor(random() * items.length)];
}

export function setRandomSource(next: () => number): void {
  source = next;
}

/**
 * Returns an independent generator. Use it for tests and effects, because these must not affect the random numbers of
 * the game.
 */
export function seededRandom(seed: number): () => number {
  let state = seed >>> 0;
  return () => {
    state = (state + 0x9e3779b9) >>> 0;
    let mixed = Math.imul(state ^ (state >>> 16), 0x21f0aaad);
    mixed = Math.imul(mixed ^ (mixed >>> 15), 0x735a2d97);
    return ((mixed ^ (mixed >>> 15)) >>> 0) / 2 ** 32;
  };
}
