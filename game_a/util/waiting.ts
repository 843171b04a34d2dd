import { clock } from "#engine/time";
import { Vq } from "../framework/vq";

type Step = (seconds: number) => unknown;

export function delay(seconds: number, callback?: () => unknown): Promise<void> {
  return Vq.delay(seconds, callback);
}

export function nextFrame(callback?: () => unknown): Promise<void> {
  return Vq.nextFrame(callback);
}

/**
 * Calls back each time MORE than `interval` has passed, until the callback returns true. Excess time counts for the
 * next call.
 */
export function updater(callback: Step, interval = 0, atOnce = false): Promise<void> {
  return new Promise((complete) => {
    const isDone = paced(callback, interval);
    const onFrame = (dt: number) => {
      if (!isDone(dt)) return;
      Vq.timer.removeUpdate(onFrame);
      complete();
    };
    if (atOnce) callback(0);
    Vq.timer.addUpdate(onFrame);
  });
}

/** In real time: it continues while the game is paused. */
export async function timeout(seconds: number, callback?: () => unknown): Promise<void> {
  await clock.sleep(seconds * 1000);
  callback?.();
}

/** Like `updater`, but in real time. */
export function interval(callback: Step, seconds = 0, atOnce = false): Promise<void> {
  return new Promise((complete) => {
    const isDone = paced(callback, seconds);
    let last = clock.now;
    if (atOnce) callback(0);
    const timer = clock.every(0, () => {
      const dt = (clock.now - last) / 1000;
      last = clock.now;
      if (!isDone(dt)) return;
      clock.cancel(timer);
      complete();
    });
  });
}

/** Stops when the callback returns true. Promises are awaited one by one, or all together after the last call. */
export async function repeat(count: number, callback: (index: number) => unknown, oneByOne = false): Promise<void> {
  const pending: Promise<unknown>[] = [];
  for (let index = 0; index < count; index++) {
    const answer = callback(index);
    if (!(answer instanceof Promise)) {
      if (answer) break;
    } else if (oneByOne) await answer;
    else pending.push(answer);
  }
  await Promise.all(pending);
}

/** Returns a function that takes each `dt` and calls `callback` when the interval has passed, returning its result. */
export function paced(callback: Step, interval: number): Step {
  let waited = 0;
  return (dt) => {
    waited += dt;
    if (waited <= interval) return false;
    const seconds = interval === 0 ? dt : waited;
    waited -= interval;
    return callback(seconds);
  };
}
