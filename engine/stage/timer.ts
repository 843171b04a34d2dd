import { guard } from "../events";
import { clock, loop } from "../time";

type Caller = object | null;
type Callback = () => unknown;

interface Request {
  caller: Caller;
  callback: Callback;
  countsFrames: boolean;
  /** In milliseconds, or as a frame number. */
  due: number;
  interval: number;
  repeats: boolean;
}

/**
 * If a callback is later than this, for example because the page was in the background, missed calls aren't made up.
 */
const GAP = 250;

/**
 * Calls functions after milliseconds or frames, always at a tick. Several requests with the same callback are
 * independent. They continue if the caller isn't on the stage, and end when its `isValid` is false.
 */
class Timer {
  /** The duration of the last frame in milliseconds. Tests can set it to a fixed value. */
  fixedDelta: number | null = null;
  readonly #requests = new Set<Request>();

  constructor() {
    loop.on("update", this.#advance, this);
  }

  /** In milliseconds. It includes the time in the background. */
  get now(): number {
    return clock.now;
  }

  get delta(): number {
    return this.fixedDelta ?? loop.rawDt * 1000;
  }

  after(milliseconds: number, caller: Caller, callback: Callback): void {
    this.#add(milliseconds, { caller, callback, countsFrames: false, repeats: false });
  }

  /** If the interval is shorter than a frame, there are several calls per frame. */
  every(milliseconds: number, caller: Caller, callback: Callback): void {
    this.#add(Math.max(1, milliseconds), { caller, callback, countsFrames: false, repeats: true });
  }

  afterFrames(frames: number, caller: Caller, callback: Callback): void {
    this.#add(frames, { caller, callback, countsFrames: true, repeats: false });
  }

  everyFrames(frames: number, caller: Caller, callback: Callback): void {
    this.#add(Math.max(1, frames), { caller, callback, countsFrames: true, repeats: true });
  }

  /** Without a callback, cancels all requests of the caller. */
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
    // Sums of frame durations have rounding errors.
    while (request.due <= now + 1e-6 && this.#requests.has(request)) {
      const isOrphan = Reflect.get(request.caller ?? {}, "isValid") === false;
      if (isOrphan || !request.repeats) this.#requests.delete(request);
      request.due += request.interval;
      if (!isOrphan) guard(request.callback, request.caller);
    }
  }
}

export const timer = new Timer();
