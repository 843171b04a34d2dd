/** In which order things are let go: lower goes first. */
export const RANK = { speech: 0, rest: 1, music: 2 };

interface Waiting {
  work: () => void;
  rank: number;
}

/** While a game starts, the line belongs to its first screen: sounds and late sheets wait until that has loaded. */
class FirstScreen {
  #waiting: Waiting[] | null = null;

  get isAwaited(): boolean {
    return this.#waiting !== null;
  }

  /** Before a game loads anything. */
  expect(): void {
    this.#waiting ??= [];
  }

  /** Lets go all that has waited. Calls after the first do nothing. */
  reached(): void {
    const waiting = this.#waiting ?? [];
    this.#waiting = null;
    for (const { work } of waiting.sort((one, other) => one.rank - other.rank)) work();
  }

  /** In the call, unless it is still awaited. */
  after(work: () => void, rank = RANK.rest): void {
    if (this.#waiting) this.#waiting.push({ work, rank });
    else work();
  }
}

export const firstScreen = new FirstScreen();
