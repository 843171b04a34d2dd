import { guard } from "../../events";
import { Component } from "../../node";

/** The updates end when it returns exactly `true`. */
export type Update = (seconds: number) => unknown;

/** Measures time for a UI object. It is paused while the object's node isn't live. */
export class NodeUpdater extends Component {
  /**
   * With interval 0, there is an update in each tick, with -1 only one in the next tick. Excess time counts for the
   * next interval.
   */
  updater(callback: Update, interval: number, atOnce: boolean): Promise<void> {
    return new Promise((complete) => {
      let waited = 0;
      const onTick = (dt: number) => {
        waited += dt;
        if (waited < interval - 1e-9) return;
        const seconds = waited;
        waited = interval > 0 ? waited - interval : 0;
        if (interval === -1) this.unschedule(onTick);
        if (callback(seconds) !== true && interval !== -1) return;
        this.unschedule(onTick);
        complete();
      };
      this.schedule(onTick);
      if (atOnce && interval !== -1) callback(0);
    });
  }

  delay(seconds: number, callback?: () => unknown): Promise<void> {
    const once = () => {
      if (callback) guard(callback);
      return true;
    };
    return this.updater(once, Math.max(0, seconds), false);
  }
}
