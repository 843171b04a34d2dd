import { Component, type Node, registerComponent } from "#engine/node";

/**
 * A health bar with a second bar that follows increases slowly. Both are hidden until the value is below the maximum.
 */
export class HPBar extends Component {
  static override stored = ["bg", "bar", "defer_bar", "defer_speed"];

  bg: Node | null = null;
  bar: Node | null = null;
  defer_bar: Node | null = null;
  /** How fast the second bar follows: the fraction of the difference per second. */
  defer_speed = 1;

  #value = 0;
  #max = 100;
  #delayed = 0;
  #isShown = false;

  get value(): number {
    return this.#value;
  }

  set value(value: number) {
    this.#value = value;
    if (!this.#isShown && value !== this.#max) this.#show();
    this.updateBar();
  }

  get max(): number {
    return this.#max;
  }

  set max(max: number) {
    this.#max = max;
    if (this.#value === 0) this.value = max;
  }

  updateBar(): void {
    if (this.bar) this.bar.scaleX = this.#value / this.#max;
  }

  override start(): void {
    this.#delayed = this.#value;
    this.#updateDeferBar();
  }

  override update(dt: number): void {
    if (this.#delayed === this.#value) return;
    const gap = Math.abs(this.#value - this.#delayed);
    this.#delayed = Math.min(this.#value, this.#delayed + dt * this.defer_speed * gap);
    this.#updateDeferBar();
  }

  #updateDeferBar(): void {
    if (this.defer_bar) this.defer_bar.scaleX = this.#delayed / this.#max;
  }

  #show(): void {
    this.#isShown = true;
    for (const node of [this.bg, this.defer_bar, this.bar]) if (node) node.active = true;
  }
}

registerComponent("HPBar", HPBar);
