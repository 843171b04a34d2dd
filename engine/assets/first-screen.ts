/** The order in which delayed work starts. Lower numbers come first. */
export const RANK = { speech: 0, rest: 1, music: 2 };

interface Waiting {
  work: () => void;
  rank: number;
}

/**
 * Delays downloads that the first screen of a game doesn't need, such as sounds and late sheets, until it is loaded.
 */
class FirstScreen {
  #waiting: Waiting[] | null = null;

  get isAwaited(): boolean {
    return this.#waiting !== null;
  }

  /** Must be called before anything is loaded. */
  expect(): void {
    this.#waiting ??= [];
  }

  /** Starts all delayed work. Further calls have no effect. */
  reached(): void {
    const waiting = this.#waiting ?? [];
    this.#waiting = null;
    for (const { work } of waiting.sort((one, other) => one.rank - other.rank)) work();
  }

  /** Calls the function when the first screen is loaded, or immediately if it already is. */
  after(work: () => void, rank = RANK.rest): void {
    if (this.#waiting) this.#waiting.push({ work, rank });
    else work();
  }
}

export const firstScreen = new FirstScreen();
