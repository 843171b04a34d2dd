import { clock, loop } from "#engine/time";

const HASTY_RATE = 20;

const runInRealTime = loop.run.bind(loop);
let stopped = false;
let hasStarted = false;
let isHasty = false;

/** The engine has asked for its first tick. */
export const started = new Promise<void>((done) => {
  loop.run = () => {
    hasStarted = true;
    if (!stopped) runInRealTime();
    done();
  };
});

/** Also before the engine has started, which then makes no tick by itself. */
export function stop(): void {
  stopped = true;
  loop.stop();
}

export function run(): void {
  stopped = false;
  if (hasStarted) runInRealTime();
}

/** For a long play that nobody watches: steps end without a draw, and a second has fewer ticks, as on a slow phone. */
export function setHasty(hasty: boolean): void {
  isHasty = hasty;
  loop.frameRate = hasty ? HASTY_RATE : 60;
}

export function step(seconds: number): Promise<void> {
  stop();
  return loop.step(seconds, !isHasty);
}

/** Lets time pass in the way that it goes now: stepped or real. */
export function pass(seconds: number): Promise<void> {
  return stopped ? loop.step(seconds, !isHasty) : clock.sleep(seconds * 1000);
}
