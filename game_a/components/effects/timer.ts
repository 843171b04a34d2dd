/** A timer that expires repeatedly, after `step` seconds each. It is stopped if the step is 0 or negative. */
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

  /** Returns whether the timer has expired, at most once per update. The remaining time is kept for the next step. */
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
