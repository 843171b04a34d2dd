import { guard } from "#engine/events";
import { Component } from "#engine/node";

type Tick = (dt: number) => unknown;

interface TimeHandler {
  callback: Tick;
  target: unknown;
  /** A callback runs in every nth frame. */
  interval: number;
  waited: number;
  removed: boolean;
}

/** Callbacks, the newest first. One that is added while they run waits for the next frame. */
class Handlers {
  #list: TimeHandler[] = [];
  #hasRemoved = false;

  add(callback: Tick, target: unknown, interval: number): void {
    this.#list.push({ callback, target, interval, waited: 0, removed: false });
  }

  remove(callback: Tick, target: unknown): void {
    const handler = this.#list.find(
      (other) => !other.removed && other.callback === callback && other.target === target,
    );
    if (handler) handler.removed = this.#hasRemoved = true;
  }

  run(dt: number): void {
    for (let at = this.#list.length - 1; at >= 0; at--) {
      const handler = this.#list[at];
      if (handler.removed || ++handler.waited < handler.interval) continue;
      handler.waited = 0;
      guard(handler.callback, handler.target, dt);
    }
    if (this.#hasRemoved) this.#list = this.#list.filter(({ removed }) => !removed);
    this.#hasRemoved = false;
  }
}

/** Calls functions in every frame, or in every nth. For code that isn't a component. */
export class TimeManager extends Component {
  readonly #updates = new Handlers();
  readonly #lateUpdates = new Handlers();

  addUpdate(callback: Tick, target?: unknown, frames = 0): void {
    this.#updates.add(callback, target, frames);
  }

  /** If the same pair was added twice, only the older one is removed. */
  removeUpdate(callback: Tick, target?: unknown): void {
    this.#updates.remove(callback, target);
  }

  addLateUpdate(callback: Tick, target?: unknown, frames = 0): void {
    this.#lateUpdates.add(callback, target, frames);
  }

  removeLateUpdate(callback: Tick, target?: unknown): void {
    this.#lateUpdates.remove(callback, target);
  }

  override update(dt: number): void {
    this.#updates.run(dt);
  }

  override lateUpdate(dt: number): void {
    this.#lateUpdates.run(dt);
  }
}
