import { Component } from "#engine/node";
import { Core } from "../../../core";

const RAIN = "plot/audio/rain";

/** Plays the sound of rain while its node is active. It continues when the next page has rain too. */
export class RainSound extends Component {
  static #count = 0;

  override onEnable(): void {
    if (++RainSound.#count === 1) Core.audio2.playSound(RAIN, true);
  }

  override onDisable(): void {
    if (--RainSound.#count === 0) Core.audio2.stopEffect(RAIN);
  }
}
