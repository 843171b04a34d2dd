import { clock, loop } from "#engine/time";

const runInRealTime = loop.run.bind(loop);
let stopped = false;
let hasStarted = false;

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

export function step(seconds: number): Promise<void> {
  stop();
  return loop.step(seconds);
}

/** Lets time pass in the way that it goes now: stepped or real. */
export function pass(seconds: number): Promise<void> {
  return stopped ? loop.step(seconds) : clock.sleep(seconds * 1000);
}
