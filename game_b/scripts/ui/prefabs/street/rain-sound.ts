import { Component } from "#engine/node";
import { Core } from "../../../core";

const RAIN = "plot/audio/rain";

/** Lets the rain be heard while its node is active. From one page in the rain to the next it goes on. */
export class RainSound extends Component {
  static #count = 0;

  override onEnable(): void {
    if (++RainSound.#count === 1) Core.audio2.playSound(RAIN, true);
  }

  override onDisable(): void {
    if (--RainSound.#count === 0) Core.audio2.stopEffect(RAIN);
  }
}
