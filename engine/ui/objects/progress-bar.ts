import { clamp } from "../../math";
import { assignGiven } from "../assign-given";
import type { GaugeOptions } from "../authoring/options";
import { UiComponent } from "./component";
import type { UiObject } from "./object";

/** The distances of the full bar from the edges, so that it can be resized with the component. */
interface Groove {
  bar: UiObject;
  axis: "x" | "y";
  start: number;
  margin: number;
}

/** Shows a value by the length of "bar" or "bar_v", the position of "grip" and the text "title". */
export class UiProgressBar extends UiComponent {
  #min = 0;
  #max = 100;
  #value = 0;
  #reversed = false;
  #tells: GaugeOptions["tells"] = "percent";
  #groove: Groove | null = null;

  override configure(options: GaugeOptions): void {
    super.configure(options);
    this.#groove ??= this.#measureGroove();
    this.#tells = options.tells ?? this.#tells;
    const { min, max, value, reversed } = options;
    assignGiven(this as UiProgressBar, { min, max, value, reversed });
    this.#show();
  }

  get min(): number {
    return this.#min;
  }

  set min(min: number) {
    this.#min = min;
    this.#show();
  }

  get max(): number {
    return this.#max;
  }

  set max(max: number) {
    this.#max = max;
    this.#show();
  }

  /** Setting it doesn't emit an event. */
  get value(): number {
    return this.#value;
  }

  set value(value: number) {
    this.#value = value;
    this.#show();
  }

  get reversed(): boolean {
    return this.#reversed;
  }

  set reversed(reversed: boolean) {
    this.#reversed = reversed;
    this.#show();
  }

  /** The value relative to `min` and `max`, between 0 and 1. */
  get share(): number {
    return this.#max > this.#min ? clamp((this.#value - this.#min) / (this.#max - this.#min), 0, 1) : 0;
  }

  /** Converts a point in local coordinates to a share. It can be less than 0 or greater than 1. */
  protected shareAt(point: { x: number; y: number }): number {
    if (!this.#groove) return 0;
    const along = (point[this.#groove.axis] - this.#groove.start) / this.#lengthOf(this.#groove);
    return this.#reversed ? 1 - along : along;
  }

  protected override onResized(): void {
    this.#show();
  }

  #measureGroove(): Groove | null {
    const [upright, flat] = [this.getChildByName("bar_v"), this.getChildByName("bar")];
    if (upright) return { bar: upright, axis: "y", start: upright.y, margin: this.height - upright.height };
    return flat && { bar: flat, axis: "x", start: flat.x, margin: this.width - flat.width };
  }

  #lengthOf({ axis, margin }: Groove): number {
    return (axis === "x" ? this.width : this.height) - margin;
  }

  #show(): void {
    const title = this.getChildByName("title");
    if (title) title.text = this.#words();
    if (!this.#groove) return;
    const { bar, axis, start } = this.#groove;
    const full = this.#lengthOf(this.#groove);
    const length = full * this.share;
    const tip = start + (this.#reversed ? full - length : length);
    bar[axis === "x" ? "width" : "height"] = length;
    bar[axis] = this.#reversed ? tip : start;
    bar.visible = length > 0;
    const grip = this.getChildByName("grip");
    if (grip) grip[axis] = tip;
  }

  #words(): string {
    if (this.#tells === "percent") return `${Math.floor(this.share * 100 + 1e-9)}%`;
    return this.#tells === "value" ? `${Math.round(this.#value)}` : `${Math.round(this.#value)}/${this.#max}`;
  }
}
