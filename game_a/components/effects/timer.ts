/** Repeats a step of some seconds. With a step of 0 or less it is stopped. */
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

  /** Returns whether a step has ended: at most one per update. Surplus time carries over. */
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
