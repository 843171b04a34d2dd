import { guard } from "../events";
import { clock, loop } from "../time";

type Caller = object | null;
type Callback = () => unknown;

interface Request {
  caller: Caller;
  callback: Callback;
  countsFrames: boolean;
  /** Milliseconds or frames. */
  due: number;
  interval: number;
  repeats: boolean;
}

/** A longer wait between two ticks is not made up for. */
const GAP = 250;

/**
 * Calls on ticks, after milliseconds of the wall clock or after counted frames. Each request stands for itself.
 * It runs on while its caller is off the stage, and ends when the caller's `isValid` turns false.
 */
class Timer {
  /** Milliseconds of the last frame. A test may fix it. */
  fixedDelta: number | null = null;
  readonly #requests = new Set<Request>();

  constructor() {
    loop.on("update", this.#advance, this);
  }

  /** Jumps over a stay in the background. */
  get now(): number {
    return clock.now;
  }

  get delta(): number {
    return this.fixedDelta ?? loop.rawDt * 1000;
  }

  after(milliseconds: number, caller: Caller, callback: Callback): void {
    this.#add(milliseconds, { caller, callback, countsFrames: false, repeats: false });
  }

  /** Below the length of a frame, it runs as often as the interval fits. */
  every(milliseconds: number, caller: Caller, callback: Callback): void {
    this.#add(Math.max(1, milliseconds), { caller, callback, countsFrames: false, repeats: true });
  }

  afterFrames(frames: number, caller: Caller, callback: Callback): void {
    this.#add(frames, { caller, callback, countsFrames: true, repeats: false });
  }

  everyFrames(frames: number, caller: Caller, callback: Callback): void {
    this.#add(Math.max(1, frames), { caller, callback, countsFrames: true, repeats: true });
  }

  /** Without a callback, all of that caller. */
  cancel(caller: Caller, callback?: Callback): void {
    for (const request of this.#requests)
      if (request.caller === caller && (!callback || request.callback === callback)) this.#requests.delete(request);
  }

  #add(interval: number, request: Omit<Request, "due" | "interval">): void {
    this.#requests.add({ ...request, interval, due: (request.countsFrames ? loop.frame : clock.now) + interval });
  }

  #advance(): void {
    if (this.#requests.size === 0) return;
    const { now } = clock;
    for (const request of [...this.#requests]) this.#serve(request, request.countsFrames ? loop.frame : now);
  }

  #serve(request: Request, now: number): void {
    if (now - request.due > GAP || (request.countsFrames && request.due < now)) request.due = now;
    // Sixtieths of a second don't add up exactly.
    while (request.due <= now + 1e-6 && this.#requests.has(request)) {
      const isOrphan = Reflect.get(request.caller ?? {}, "isValid") === false;
      if (isOrphan || !request.repeats) this.#requests.delete(request);
      request.due += request.interval;
      if (!isOrphan) guard(request.callback, request.caller);
    }
  }
}

export const timer = new Timer();
