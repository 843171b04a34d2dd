import type { Touch } from "../input";
import { type Child, type Element, part } from "../layout";
import type { Point } from "../math";
import type { Node } from "../node";
import { Control } from "./control";
import { isNear } from "./finger-size";
import { GripHold } from "./grip-hold";
import { ProgressBar, type ProgressBarOptions, progressBar } from "./progress-bar";

/**
 * A value that the player changes by moving the child "grip", or by touching the slider anywhere. The child "bar" shows
 * it like a progress bar. Its node emits "slide" with the slider if the player changes the value.
 */
export class Slider extends Control {
  static override requires = [...Control.requires, ProgressBar];
  static override stored = [...Control.stored, "progress"];

  readonly #bar = this.node.getComponent(ProgressBar)!;
  readonly #hold = new GripHold();

  /** Between 0 and 1. */
  get progress(): number {
    return this.#bar.progress;
  }

  set progress(progress: number) {
    this.#bar.progress = progress;
    this.#placeGrip();
  }

  get grip(): Node | null {
    return this.node.getChildByName("grip");
  }

  override onBuilt(): void {
    this.#placeGrip();
  }

  override covers(local: Point): boolean {
    return super.covers(local) || this.#isOnGrip(local);
  }

  protected override onHeld(touch: Touch): void {
    touch.claim();
    this.#hold.take(this.#shareAt(touch), this.progress, this.#isOnGrip(this.node.toLocal(touch.location)));
    this.onDragged(touch);
  }

  protected override onDragged(touch: Touch): void {
    const progress = this.#hold.follow(this.#shareAt(touch));
    if (progress === null || progress === this.progress) return;
    this.progress = progress;
    this.node.emit("slide", this);
  }

  #shareAt({ location }: Touch): number {
    const { x, width } = this.node.localRect;
    return (this.node.toLocal(location).x - x) / width;
  }

  #isOnGrip(local: Point): boolean {
    const { grip } = this;
    return grip !== null && isNear(grip.localRect, { x: local.x - grip.x, y: local.y - grip.y });
  }

  #placeGrip(): void {
    const { grip } = this;
    const { x, width } = this.node.localRect;
    if (grip) grip.x = x + width * this.progress;
  }
}

export interface SliderOptions extends ProgressBarOptions {
  interactable?: boolean;
}

/**
 * The child "bar" must be laid out at full size. The position of the child "grip" is that of its middle; `x` is set by
 * the slider.
 */
export function slider(name: string, options: SliderOptions, children: readonly Child[]): Element {
  const { interactable, parts = [] } = options;
  return progressBar(name, { ...options, parts: [part(Slider, { interactable }), ...parts] }, children);
}
