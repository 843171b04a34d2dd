/** A one-shot timer of which only one runs at a time. It is the page's own, so that it works without the game. */
export class Countdown {
  #timer?: number;

  constructor(
    private readonly milliseconds: number,
    private readonly onEnd: () => void,
  ) {}

  /** Leaves a running one alone. */
  start(): void {
    this.#timer ??= window.setTimeout(() => {
      this.#timer = undefined;
      this.onEnd();
    }, this.milliseconds);
  }

  cancel(): void {
    clearTimeout(this.#timer);
    this.#timer = undefined;
  }
}
