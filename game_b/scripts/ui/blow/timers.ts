interface Timer {
  interval: number;
  left: number;
  callsLeft: number;
}

type Callback = () => unknown;

/** Timers in the time of one match, which can be cancelled together. */
export class Timers {
  readonly #pending = new Map<Callback, Timer>();

  /** A callback that is already scheduled is restarted. */
  every(interval: number, callback: Callback, calls = Number.POSITIVE_INFINITY): void {
    this.#pending.set(callback, { interval, left: interval, callsLeft: calls });
  }

  after(seconds: number, callback: Callback): void {
    this.every(seconds, callback, 1);
  }

  step(dt: number): void {
    for (const [callback, timer] of [...this.#pending]) {
      timer.left -= dt;
      if (timer.left > 1e-9 || this.#pending.get(callback) !== timer) continue;
      timer.left += timer.interval;
      if (--timer.callsLeft <= 0) this.#pending.delete(callback);
      callback();
    }
  }
}
