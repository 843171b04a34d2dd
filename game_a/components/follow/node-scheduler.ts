import { Component, type Node } from "#engine/node";
import { paced } from "../../util/waiting";

/** Delays and repeated calls that end when their node is destroyed. After `cancel` their promises never resolve. */
export default class NodeScheduler {
  constructor(readonly script: Component) {}

  /** Adds a separate component for each scheduler, so that `cancel` doesn't affect others. */
  static create(node: Node): NodeScheduler {
    return new NodeScheduler(node.addComponent(class Script extends Component {}));
  }

  /** Calls back at most once per interval, until the callback returns true. */
  update(callback: (seconds: number) => boolean, interval = 0, immediate = true): Promise<void> {
    if (immediate) callback(0);
    const isDone = paced(callback, interval);
    return new Promise((complete) => {
      const tick = (dt: number) => {
        if (isDone(dt) !== true) return;
        this.script.unschedule(tick);
        complete();
      };
      this.script.schedule(tick);
    });
  }

  delay(seconds: number, callback?: () => unknown): Promise<void> {
    return new Promise((complete) => {
      this.script.scheduleOnce(() => {
        callback?.();
        complete();
      }, seconds);
    });
  }

  nextFrame(callback?: () => unknown): Promise<void> {
    return this.delay(0, callback);
  }

  cancel(): void {
    this.script.unscheduleAll();
  }
}
