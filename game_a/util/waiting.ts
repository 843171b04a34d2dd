import { Vq } from "../framework/vq";

export function delay(seconds: number, callback?: () => unknown): Promise<void> {
  return Vq.delay(seconds, callback);
}

export function nextFrame(callback?: () => unknown): Promise<void> {
  return Vq.nextFrame(callback);
}

/** Calls back whenever MORE than the interval has gone by, until the answer is true. The rest carries over. */
export function updater(callback: (seconds: number) => unknown, interval = 0, atOnce = false): Promise<void> {
  return new Promise((complete) => {
    let waited = 0;
    const onFrame = (dt: number) => {
      waited += dt;
      if (waited <= interval) return;
      const seconds = interval === 0 ? dt : waited;
      waited -= interval;
      if (!callback(seconds)) return;
      Vq.timer.removeUpdate(onFrame);
      complete();
    };
    if (atOnce) callback(0);
    Vq.timer.addUpdate(onFrame);
  });
}
