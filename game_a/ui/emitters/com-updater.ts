import type { Component } from "#engine/node";
import { Emitter } from "./emitter";

/**
 * Runs timed callbacks for a component that emits "update" on `ev` in every frame, with the seconds since the last one.
 */
export class comUpdater {
  readonly ev = new Emitter(this);

  constructor(readonly com: Component) {}

  /**
   * Calls `step` each time MORE than `interval` has passed, until it returns true. Excess time counts for the next
   * call.
   */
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

  /** Promises that are still pending never resolve. */
  clear(): void {
    this.ev.dispose();
  }
}
