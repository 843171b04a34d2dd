import { guard } from "../../events";
import { Component } from "../../node";

/** Returns exactly `true` to end. */
export type Update = (seconds: number) => unknown;

/** Counts frame time for a UI object while its node is live. */
export class NodeUpdater extends Component {
  /** Interval 0 is every tick; -1 is the next tick, once. What is left of an interval carries over. */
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
