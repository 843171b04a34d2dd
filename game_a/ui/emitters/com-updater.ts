import type { Component } from "#engine/node";
import { Emitter } from "./emitter";

/** Waits for a component that emits "update" on `ev` in every frame, with the frame's seconds. */
export class comUpdater {
  readonly ev = new Emitter(this);

  constructor(readonly com: Component) {}

  /** Steps whenever MORE than the interval has gone by, until the answer is true. The rest carries over. */
  wait(step: (seconds: number) => unknown, interval = 0): Promise<void> {
    return new Promise((complete) => {
      let waited = 0;
      const onUpdate = this.ev.on("update", (dt: number) => {
        waited += dt;
        if (waited <= interval) return;
        const seconds = interval === 0 ? dt : waited;
        waited -= interval;
        if (!step(seconds)) return;
        this.ev.off("update", onUpdate);
        complete();
      });
    });
  }

  delay(seconds: number, done?: () => unknown): Promise<void> {
    let waited = 0;
    return this.wait((dt) => {
      waited += dt;
      if (waited > seconds) done?.();
      return waited > seconds;
    });
  }

  nextFrame(done?: () => unknown): Promise<void> {
    return this.delay(0, done);
  }

  /** Pending waits never complete. */
  clear(): void {
    this.ev.dispose();
  }
}
