let source = Math.random;

/** In [0, 1). All random numbers that affect play come from here, so a seed reproduces a game. */
export function random(): number {
  return source();
}

export function pick<Item>(items: readonly Item[]): Item {
  return items[Math.floor(random() * items.length)];
}

export function setRandomSource(next: () => number): void {
  source = next;
}

/** A stream of its own: for tests, and for dust and sparks, which must not use up the numbers of the rules. */
export function seededRandom(seed: number): () => number {
  let state = seed >>> 0;
  return () => {
    state = (state + 0x9e3779b9) >>> 0;
    let mixed = Math.imul(state ^ (state >>> 16), 0x21f0aaad);
    mixed = Math.imul(mixed ^ (mixed >>> 15), 0x735a2d97);
    return ((mixed ^ (mixed >>> 15)) >>> 0) / 2 ** 32;
  };
}
