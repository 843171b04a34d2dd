import type { Touch } from "../input";
import { type Child, type Element, part } from "../layout";
import { clamp, type Point } from "../math";
import type { Node } from "../node";
import { Control } from "./control";
import { isNear } from "./finger-size";
import { ProgressBar, type ProgressBarOptions, progressBar } from "./progress-bar";

/**
 * A value that the player sets by the child "grip", or by a touch anywhere on the slider. The child "bar" grows with it.
 * Its node emits "slide" with the slider when the player moves it.
 */
export class Slider extends Control {
  static override requires = [...Control.requires, ProgressBar];
  static override stored = [...Control.stored, "progress"];

  readonly #bar = this.node.getComponent(ProgressBar)!;
  /** By how much the finger holds the grip beside its middle. */
  #hold = 0;

  /** 0 to 1. */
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
    const finger = this.node.toLocal(touch.location);
    this.#hold = this.#isOnGrip(finger) ? finger.x - this.grip!.x : 0;
    this.onDragged(touch);
  }

  protected override onDragged({ location }: Touch): void {
    const { x, width } = this.node.localRect;
    const progress = clamp((this.node.toLocal(location).x - this.#hold - x) / width, 0, 1);
    if (progress === this.progress) return;
    this.progress = progress;
    this.node.emit("slide", this);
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

/** The child "bar" is laid out full; the child "grip" by its middle, at any place along the slider. */
export function slider(name: string, options: SliderOptions, children: readonly Child[]): Element {
  const { interactable, parts = [] } = options;
  return progressBar(name, { ...options, parts: [part(Slider, { interactable }), ...parts] }, children);
}
