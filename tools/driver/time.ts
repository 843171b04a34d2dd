import { clock, loop } from "#engine/time";

const FAST_MODE_RATE = 20;

const runInRealTime = loop.run.bind(loop);
let stopped = false;
let hasStarted = false;
let isFastMode = false;

/** Resolves when the engine has requested its first tick. */
export const started = new Promise<void>((done) => {
  loop.run = () => {
    hasStarted = true;
    if (!stopped) runInRealTime();
    done();
  };
});

/** May be called before the engine has started, which then doesn't run ticks by itself. */
export function stop(): void {
  stopped = true;
  loop.stop();
}

export function run(): void {
  stopped = false;
  if (hasStarted) runInRealTime();
}

/** For long automatic runs: steps end without drawing, and there are fewer ticks per second, as on a slow phone. */
export function setFastMode(isFast: boolean): void {
  isFastMode = isFast;
  loop.frameRate = isFast ? FAST_MODE_RATE : 60;
}

export function step(seconds: number): Promise<void> {
  stop();
  return loop.step(seconds, !isFastMode);
}

/** Waits in the current mode: stepped or real time. */
export function pass(seconds: number): Promise<void> {
  return stopped ? loop.step(seconds, !isFastMode) : clock.sleep(seconds * 1000);
}
