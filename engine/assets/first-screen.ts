/** The order in which delayed downloads start. Lower numbers come first. */
export const RANK = { speech: 0, picture: 1, sound: 2, music: 3, nextPage: 4 };

/** More downloads at the same time would delay each other on a slow line. */
const LANES = 2;

interface Waiting {
  work: () => unknown;
  rank: number;
}

/**
 * Delays downloads that the first screen of a game doesn't need, such as sounds and late sheets, until it is loaded.
 * After that, a few of them run at a time, and none starts while the game waits for other downloads.
 */
class FirstScreen {
  readonly #waiting: Waiting[] = [];
  #isAwaited = false;
  /** The number of delayed downloads that are running. */
  #delayed = 0;
  /** The number of other downloads that are running. */
  #urgent = 0;
  #isStarting = false;

  get isAwaited(): boolean {
    return this.#isAwaited;
  }

  /** True while delayed work is being started: the game can go on without the files that it requests now. */
  get isStartingDelayed(): boolean {
    return this.#isStarting;
  }

  /** Must be called before anything is loaded. */
  expect(): void {
    this.#isAwaited = true;
  }

  /** Starts the delayed work. Further calls have no effect. */
  reached(): void {
    this.#isAwaited = false;
    this.#startNext();
  }

  /** Calls the function when it is its turn. It should return a promise that resolves when its downloads have ended. */
  after(work: () => unknown, rank = RANK.picture): void {
    const next = this.#waiting.findIndex((other) => other.rank > rank);
    this.#waiting.splice(next < 0 ? this.#waiting.length : next, 0, { work, rank });
    this.#startNext();
  }

  /** Called with each download. */
  note<Result>(download: Promise<Result>): Promise<Result> {
    if (this.#isStarting) return download;
    this.#urgent++;
    const forget = () => {
      this.#urgent--;
      this.#startNext();
    };
    download.then(forget, forget);
    return download;
  }

  #startNext(): void {
    if (this.#isAwaited || this.#isStarting) return;
    const leave = () => {
      this.#delayed--;
      this.#startNext();
    };
    while (this.#waiting.length > 0 && this.#delayed < LANES && this.#urgent === 0) {
      this.#delayed++;
      this.#isStarting = true;
      const { work } = this.#waiting.shift()!;
      const ended = (async () => work())();
      this.#isStarting = false;
      ended.then(leave, leave);
    }
  }
}

export const firstScreen = new FirstScreen();
