/** Counts steps of equal length; at 0 or below it stands. */
export class Timer {
  callback: (() => unknown) | null = null;

  #elapsed = 0;
  #step: number;

  constructor(step = 0) {
    this.#step = step;
  }

  get elapsedTime(): number {
    return this.#elapsed;
  }

  get progress(): number {
    return this.#elapsed / this.#step;
  }

  get step(): number {
    return this.#step;
  }

  set step(step: number) {
    this.#step = step;
    this.#elapsed = 0;
  }

  /** Whether a step is over: one at most, and the rest counts for the next. */
  update(dt: number): boolean {
    if (this.#step <= 0) return false;
    this.#elapsed += dt;
    if (this.#elapsed < this.#step) return false;
    this.#elapsed -= this.#step;
    this.callback?.();
    return true;
  }

  reset(): void {
    this.#elapsed = 0;
  }

  stop(): void {
    this.step = -1;
  }
}
