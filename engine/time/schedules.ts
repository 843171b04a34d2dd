import { guard } from "../events";
import { type Freezable, timeFor } from "./frozen";
import { loop } from "./loop";

type Callback = (dt: number) => unknown;

interface Schedule {
  interval: number;
  callsLeft: number;
  madeInFrame: number;
  /** Undefined until the first tick after it was added. */
  elapsed?: number;
  onCancel?: () => void;
}

const counting = new Set<Schedules>();

loop.on("update", (dt) => {
  if (counting.size === 0) return;
  for (const schedules of [...counting]) schedules.advance(dt);
});

/**
 * The scheduled calls of an owner, in seconds affected by `loop.timeScale`. They are paused while the owner is
 * disabled.
 */
export class Schedules {
  readonly #pending = new Map<Callback, Schedule>();
  #running = false;

  constructor(private readonly owner: Freezable) {}

  set running(running: boolean) {
    this.#running = running;
    this.#enlist();
  }

  /** The time starts in the next tick. If the callback is already scheduled, it starts again. */
  add(callback: Callback, interval: number, calls: number, onCancel?: () => void): void {
    this.#pending.set(callback, { interval, callsLeft: calls, madeInFrame: loop.frame, onCancel });
    this.#enlist();
  }

  cancel(callback: Callback): void {
    this.#pending.get(callback)?.onCancel?.();
    this.#pending.delete(callback);
    this.#enlist();
  }

  cancelAll(): void {
    for (const callback of [...this.#pending.keys()]) this.cancel(callback);
  }

  advance(tick: number): void {
    const dt = timeFor(this.owner, tick);
    for (const [callback, schedule] of this.#pending) {
      if (!this.#running) return;
      if (schedule.madeInFrame === loop.frame) continue;
      schedule.elapsed = schedule.elapsed === undefined ? 0 : schedule.elapsed + dt;
      if (schedule.elapsed < schedule.interval - 1e-9) continue;
      schedule.elapsed =
        schedule.interval > 0 ? Math.max(0, schedule.elapsed - schedule.interval) % schedule.interval : 0;
      if (--schedule.callsLeft <= 0) this.#pending.delete(callback);
      guard(callback, this.owner, Math.max(dt, schedule.interval));
    }
    this.#enlist();
  }

  #enlist(): void {
    if (this.#running && this.#pending.size > 0) counting.add(this);
    else counting.delete(this);
  }
}
