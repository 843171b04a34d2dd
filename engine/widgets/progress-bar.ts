import { Sprite } from "../draw";
import { type Child, type Element, type ElementOptions, element, part } from "../layout";
import { clamp } from "../math";
import { Component } from "../node";

/**
 * Displays its progress with `bar`, which is laid out at full size. If that is a sprite with a fill, its fill range
 * changes, and otherwise its width. By default, `bar` is the first component of the child "bar".
 */
export class ProgressBar extends Component {
  static override stored = ["bar", "fullWidth", "progress"];

  #bar: Component | null = null;
  #fullWidth = 0;
  #progress = 0;

  get bar(): Component | null {
    return this.#bar;
  }

  set bar(bar: Component | null) {
    if (bar === this.#bar) return;
    this.#bar = bar;
    this.fullWidth = bar?.node.width ?? 0;
  }

  /** The bar's width at 100 %. By default, this is its width when it was set. */
  get fullWidth(): number {
    return this.#fullWidth;
  }

  set fullWidth(width: number) {
    this.#fullWidth = width;
    this.#show();
  }

  /** Between 0 and 1. */
  get progress(): number {
    return this.#progress;
  }

  set progress(progress: number) {
    this.#progress = clamp(progress, 0, 1);
    this.#show();
  }

  override onBuilt(): void {
    this.bar ??= this.node.getChildByName("bar")?.components[0] ?? null;
  }

  #show(): void {
    const bar = this.#bar;
    if (bar instanceof Sprite && bar.fill !== "none") bar.fillRange = this.#progress;
    else if (bar) bar.node.width = this.#fullWidth * this.#progress;
  }
}

export interface ProgressBarOptions extends ElementOptions {
  progress?: number;
}

/** The child "bar" must be laid out at full size. */
export function progressBar(name: string, options: ProgressBarOptions, children: readonly Child[]): Element {
  return element("progress-bar", name, options, children, [part(ProgressBar, { progress: options.progress })]);
}
