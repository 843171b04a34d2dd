import { Rect } from "../math";
import type { Motion, Timing } from "./motion";
import { Player } from "./player";
import type { Puppet } from "./puppet";

/** Replaces a figure whose files are missing, so that its events and `onComplete` are still called. */
export class UnseenPuppet implements Puppet {
  readonly player = new Player({ rest: {}, words: {} });
  readonly size = { width: 0, height: 0 };
  readonly bounds = new Rect();

  constructor(private readonly animations: Record<string, Timing>) {}

  motion(name: string): Motion {
    const { length, loop, events } = this.animations[name];
    return { length, loop, events, curves: {} };
  }

  setSkin(): void {}

  draw(): void {}

  dress(): void {}

  bone(): null {
    return null;
  }

  locate(): null {
    return null;
  }
}
