/*
 * Throws a node to random places around its rest position until a countdown ends, then puts it
 * back. The countdown runs either in `update`, with the game's frame time, or in a chain of page
 * timers that `shake` starts, and the two paths share the same fields.
 */
import type { Vec3 } from "#engine/math";
import { Component, registerComponent } from "#engine/node";
import { clock, type PageTimer, random } from "#engine/time";

/**
 * One step of the timer chain in seconds, as the countdown needs it, and below in milliseconds for
 * the clock.
 */
const STEP = 1 / 30;
const STEP_MS = 33;

/**
 * Shakes its node around its position. With `useDomTime` it uses real time, so that it also works while the game is
 * paused.
 */
export class ScreenShaker2 extends Component {
  static override stored = ["useDomTime"];

  useDomTime = false;
  shakeTimer = 0;
  shakeDuration = 0;
  shakeIntensity = 0;

  /** The position before the shake. Null while it doesn't shake. */
  #rest: Vec3 | null = null;
  readonly #pending = new Set<PageTimer>();

  shake(intensity = 20, seconds = 0.2): void {
    // A shake during a shake keeps the first rest position, since the current one is displaced.
    this.#rest ??= this.node.position;
    this.shakeIntensity = intensity;
    this.shakeDuration = this.shakeTimer = seconds;
    if (this.useDomTime) this.#step();
  }

  override update(dt: number): void {
    if (this.useDomTime) return;
    if (this.shakeTimer > 0) {
      this.shakeTimer -= dt;
      this.#throw();
    } else if (this.shakeDuration > 0) {
      this.#end();
      this.shakeDuration = 0;
    }
  }

  override onDestroy(): void {
    // A timer left running would still move the node after the component is gone.
    for (const timer of this.#pending) clock.cancel(timer);
  }

  #throw(): void {
    // The intensity is the full width: 20 gives offsets from -10 to 10 on each axis.
    const offset = () => (random() - 0.5) * this.shakeIntensity;
    if (this.#rest) this.node.position = this.#rest.plus({ x: offset(), y: offset() });
  }

  #end(): void {
    if (this.#rest) this.node.position = this.#rest;
    this.#rest = null;
  }

  #step(): void {
    if (this.shakeTimer <= 0) {
      this.#end();
      return;
    }
    this.#throw();
    this.shakeTimer -= STEP;
    const timer = clock.after(STEP_MS, () => {
      this.#pending.delete(timer);
      this.#step();
    });
    this.#pending.add(timer);
  }
}

registerComponent("ScreenShaker", ScreenShaker2);
