import { capturing, type Touch } from "#engine/input";
import { clamp } from "#engine/math";
import { Component, type Node } from "#engine/node";
import { clock } from "#engine/time";
import { Button } from "#engine/widgets";

/** Exponential rate at which the speed falls, per second. */
const FRICTION = 4;
/** The speed is computed from the finger's movement in this time. */
const MEMORY_MS = 80;
const STILL = 20;
/** If the finger has moved less than this, it still taps the button below it. */
const DRAG_FROM = 12;

/**
 * Scrolls a street with inertia. Drags that start on a button scroll it too, which the button would otherwise prevent.
 * Touches are handled by its own node.
 */
export class Throw extends Component {
  static override stored = ["street"];

  street!: Node;

  #speed = 0;
  #trail: { x: number; time: number }[] = [];
  /** Where the finger has touched a button, or null. */
  #pressedAt: number | null = null;

  override onEnable(): void {
    this.node.on(capturing("touch-start"), this.#onTouchStart, this);
    this.node.on(capturing("touch-move"), this.#takeOver, this);
    this.node.on("touch-move", this.#follow, this);
    this.node.on("touch-end", this.#letGo, this);
  }

  override onDisable(): void {
    this.halt();
    this.node.offAll(this);
  }

  halt(): void {
    this.#speed = 0;
    this.#trail = [];
  }

  override update(dt: number): void {
    if (this.#speed === 0) return;
    const limit = Math.max(0, (this.street.width - this.node.width) / 2);
    this.street.x = clamp(this.street.x + this.#speed * dt, -limit, limit);
    this.#speed *= Math.exp(-FRICTION * dt);
    if (Math.abs(this.#speed) < STILL || Math.abs(this.street.x) === limit) this.#speed = 0;
  }

  #onTouchStart({ target, location }: Touch): void {
    this.halt();
    let node: Node | null = target;
    while (node && node !== this.node && !node.getComponent(Button)) node = node.parent;
    this.#pressedAt = node === this.node ? null : location.x;
  }

  #takeOver(touch: Touch): void {
    if (this.#pressedAt === null || Math.abs(touch.location.x - this.#pressedAt) < DRAG_FROM) return;
    this.#pressedAt = null;
    touch.claim();
  }

  #follow({ location }: Touch): void {
    this.#trail = [...this.#recent(), { x: location.x, time: clock.now }];
  }

  #letGo({ fingers }: Touch): void {
    const trail = this.#recent();
    const [first, last] = [trail[0], trail.at(-1)];
    if (fingers.length <= 1 && first && last && last.time > first.time)
      this.#speed = ((last.x - first.x) / (last.time - first.time)) * 1000;
    this.#trail = [];
  }

  #recent() {
    return this.#trail.filter(({ time }) => clock.now - time <= MEMORY_MS);
  }
}
