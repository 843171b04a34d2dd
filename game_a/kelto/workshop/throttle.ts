import { clock, type PageTimer } from "#engine/time";

/** Runs a function at most once per interval. Calls during the interval are combined into one at its end. */
export class Throttle {
  #lastRun = -Infinity;
  #trailing: PageTimer | null = null;

  constructor(
    private readonly interval: number,
    private readonly work: () => void,
  ) {}

  request(): void {
    if (this.#trailing) return;
    const wait = this.#lastRun + this.interval - clock.now;
    if (wait > 0) this.#trailing = clock.after(wait, () => this.#run());
    else this.#run();
  }

  cancel(): void {
    clock.cancel(this.#trailing);
    this.#trailing = null;
  }

  #run(): void {
    this.#trailing = null;
    this.#lastRun = clock.now;
    this.work();
  }
}
