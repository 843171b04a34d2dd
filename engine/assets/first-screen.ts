/** While a game starts, the line belongs to its first screen: sounds and late sheets wait until that is up. */
class FirstScreen {
  #waiting: (() => void)[] | null = null;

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
    for (const work of waiting) work();
  }

  /** Synchronously, unless it is still awaited. */
  after(work: () => void): void {
    if (this.#waiting) this.#waiting.push(work);
    else work();
  }
}

export const firstScreen = new FirstScreen();
