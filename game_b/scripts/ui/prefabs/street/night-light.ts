import { Component } from "#engine/node";
import { HourLight } from "./hours";

/** Shows a node only in the dark, like a lamp's glow. */
export class NightLight extends Component {
  static override stored = ["brightness"];

  /** Opacity at night, from 0 to 1. */
  brightness = 1;

  readonly #light = new HourLight();

  override onLoad(): void {
    this.#apply();
  }

  override update(dt: number): void {
    if (this.#light.advance(dt)) this.#apply();
  }

  #apply(): void {
    this.node.opacity = 255 * this.brightness * this.#light.now.lamps;
  }
}
