import { capturing, type Touch } from "#engine/input";
import { Component } from "#engine/node";
import { clock } from "#engine/time";

/** Minimum time between two taps that aren't hasty. */
const PAUSE_MS = 450;

/**
 * Ignores taps that were meant for what was here before. A tap is hasty if it follows the panel's appearance, or another
 * tap, too quickly. After some seconds all taps count, since the player has had time to see the panel.
 */
export class HastyTaps extends Component {
  static override stored = ["seconds"];

  seconds = 2;
  #shownAt = 0;
  #lastAt = 0;

  override onLoad(): void {
    this.node.on(capturing("touch-start"), this.#onStart, this);
  }

  override onEnable(): void {
    this.#shownAt = this.#lastAt = clock.now;
  }

  #onStart(touch: Touch): void {
    const isHasty = clock.now - this.#lastAt < PAUSE_MS && clock.now - this.#shownAt < this.seconds * 1000;
    this.#lastAt = clock.now;
    if (isHasty) touch.stop();
  }
}
