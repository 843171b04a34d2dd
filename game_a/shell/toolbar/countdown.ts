/** A one-shot timer that doesn't need the game's engine. */
export class Countdown {
  #timer?: number;

  constructor(
    private readonly milliseconds: number,
    private readonly onEnd: () => void,
  ) {}

  /** Does nothing if it is already running. */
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
