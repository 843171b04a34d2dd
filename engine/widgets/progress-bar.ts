import type { Sprite } from "../draw";
import { clamp } from "../math";
import { Component } from "../node";

/** Shows a share on a picture that is laid out full: by its fill if it has one, else by its width. */
export class ProgressBar extends Component {
  #bar: Sprite | null = null;
  #fullWidth = 0;
  #progress = 0;

  get bar(): Sprite | null {
    return this.#bar;
  }

  set bar(bar: Sprite | null) {
    if (bar === this.#bar) return;
    this.#bar = bar;
    this.#fullWidth = bar?.node.width ?? 0;
    this.#show();
  }

  /** 0 to 1. */
  get progress(): number {
    return this.#progress;
  }

  set progress(progress: number) {
    this.#progress = clamp(progress, 0, 1);
    this.#show();
  }

  #show(): void {
    if (!this.#bar) return;
    if (this.#bar.fill === "none") this.#bar.node.width = this.#fullWidth * this.#progress;
    else this.#bar.fillRange = this.#progress;
  }
}
