import { guard } from "../events";

export interface PageTimer {
  at: number;
  readonly run: () => unknown;
  readonly interval?: number;
}

/** In milliseconds. Shorter intervals would block everything else. */
const MIN_INTERVAL = 4;
const MAX_TIMEOUT = 2 ** 31 - 1;

/** How long a stopped clock waits for work of which a part takes a nap, in real milliseconds. */
const NAP_PATIENCE = 200;

/** Real time and timers, in milliseconds. Tests can stop the clock and advance it themselves. */
class Clock {
  /**
   * How long a stopped clock waits for work, in real milliseconds. Tests in which a request is never answered set it. The
   * clock then advances without that work.
   */
  patience = Infinity;

  #stoppedAt = 0;
  #startedAt?: number;
  #calendarStart?: number;
  #timers: PageTimer[] = [];
  #alarm?: ReturnType<typeof setTimeout>;
  readonly #outstanding = new Set<Promise<unknown>>();
  /** The part of it for which the stopped clock has waited in vain. */
  readonly #overdue = new Set<Promise<unknown>>();
  #naps = 0;
  #napBegins = () => {};

  /** The time since the start. It also increases while the game is paused or the page is in the background. */
  get now(): number {
    if (this.#startedAt === undefined) return this.#stoppedAt;
    return this.#stoppedAt + performance.now() - this.#startedAt;
  }

  /** The date, in milliseconds since 1970. */
  get wallTime(): number {
    return this.#calendarStart === undefined ? Date.now() : Math.floor(this.#calendarStart + this.now);
  }

  set wallTime(time: number) {
    this.#calendarStart = time - this.now;
  }

  date(): Date {
    return new Date(this.wallTime);
  }

  /** Calls the function once, never during a tick. If the delay is infinite or undefined, it is never called. */
  after(delay: number | undefined, run: () => unknown): PageTimer {
    return this.#add({ at: this.now + Math.max(0, delay ?? Infinity), run });
  }

  every(delay: number, run: () => unknown): PageTimer {
    const interval = Math.max(MIN_INTERVAL, delay);
    return this.#add({ at: this.now + interval, run, interval });
  }

  cancel(timer: PageTimer | null | undefined): void {
    this.#timers = this.#timers.filter((other) => other !== timer);
  }

  sleep(delay: number): Promise<void> {
    return new Promise((done) => this.after(delay, done));
  }

  /**
   * Registers work outside the game, like a download. A stopped clock isn't advanced until it is done. The work must
   * not wait for this clock, except for its time limit, or with `nap`.
   */
  waitFor<Result>(work: Promise<Result>): Promise<Result> {
    const forget = () => {
      this.#outstanding.delete(ended);
      // What has waited for this work can go on now.
      if (this.#overdue.has(ended)) this.#overdue.clear();
    };
    const ended: Promise<unknown> = work.then(forget, forget);
    this.#outstanding.add(ended);
    return work;
  }

  /**
   * A pause in registered work. Meanwhile a stopped clock only waits for a moment. The pause also ends if nobody advances
   * the clock, because whoever would do that may be waiting for this work.
   */
  async nap(delay: number): Promise<void> {
    this.#naps++;
    this.#napBegins();
    await Promise.race([this.sleep(delay), new Promise((end) => setTimeout(end, delay))]);
    this.#naps--;
    this.#overdue.clear();
  }

  run(): void {
    this.#startedAt ??= performance.now();
    this.#setAlarm();
  }

  stop(): void {
    this.#calendarStart ??= Date.now() - this.now;
    this.#stoppedAt = this.now;
    this.#startedAt = undefined;
    this.#setAlarm();
  }

  /** Advances a stopped clock. `continuations` must resolve when all callbacks of promises have been executed. */
  async wind(delay: number, continuations: () => Promise<unknown>): Promise<void> {
    const end = this.#stoppedAt + delay;
    await this.#settle(continuations);
    // Sums of frame durations have rounding errors.
    while (this.#timers[0]?.at <= end + 1e-6) {
      this.#stoppedAt = Math.max(this.#stoppedAt, this.#timers[0].at);
      this.#fireFirst();
      await this.#settle(continuations);
    }
    this.#stoppedAt = Math.max(this.#stoppedAt, end);
  }

  async #settle(continuations: () => Promise<unknown>): Promise<void> {
    await continuations();
    for (let awaited = this.#awaited; awaited.length > 0; awaited = this.#awaited) {
      const nap = new Promise<void>((begins) => {
        this.#napBegins = begins;
      });
      const patience = this.#naps > 0 ? Math.min(this.patience, NAP_PATIENCE) : this.patience;
      if (patience === Infinity) await Promise.race([nap, Promise.all(awaited)]);
      else if (!(await endsWithin(patience, [nap, ...awaited]))) for (const work of awaited) this.#overdue.add(work);
      await continuations();
    }
  }

  get #awaited(): Promise<unknown>[] {
    return [...this.#outstanding].filter((work) => !this.#overdue.has(work));
  }

  #add(timer: PageTimer): PageTimer {
    if (!Number.isFinite(timer.at)) return timer;
    this.#timers.splice(this.#timers.findLastIndex((other) => other.at <= timer.at) + 1, 0, timer);
    if (this.#timers[0] === timer) this.#setAlarm();
    return timer;
  }

  #fireFirst(): void {
    const timer = this.#timers.shift()!;
    if (timer.interval) {
      const next = timer.at + timer.interval;
      timer.at = next > this.now ? next : this.now + timer.interval;
      this.#add(timer);
    }
    guard(timer.run);
  }

  #setAlarm(): void {
    clearTimeout(this.#alarm);
    if (this.#startedAt === undefined || this.#timers.length === 0) return;
    const ring = () => {
      if (this.#timers[0]?.at <= this.now) this.#fireFirst();
      this.#setAlarm();
    };
    this.#alarm = setTimeout(ring, Math.min(MAX_TIMEOUT, Math.ceil(this.#timers[0].at - this.now)));
  }
}

/** Whether one of the promises resolves within this time, in real milliseconds. */
function endsWithin(delay: number, works: Promise<unknown>[]): Promise<boolean> {
  return new Promise((done) => {
    const alarm = setTimeout(done, delay, false);
    Promise.race(works).then(() => {
      clearTimeout(alarm);
      done(true);
    });
  });
}

export const clock = new Clock();
