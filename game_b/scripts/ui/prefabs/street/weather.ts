import { Component } from "#engine/node";
import { GameUtil, type Sky, Util } from "../../../core";

const FADE = { time: 1.5 };

/** Shows its children only while the story has this weather. When it rains, it is overcast too. */
export class Weather extends Component {
  static override stored = ["sky"];

  sky: Sky = "clear";
  #isShown = false;

  override onLoad(): void {
    this.#isShown = this.#isNow;
    for (const child of this.node.children) child.active = this.#isShown;
    this.schedule(() => this.#follow(), 0.5);
  }

  #follow(): void {
    if (this.#isShown === this.#isNow) return;
    this.#isShown = this.#isNow;
    const fade = this.#isShown ? Util.fadeInAct : Util.fadeOutAct;
    for (const child of this.node.children) fade(child, FADE);
  }

  get #isNow(): boolean {
    const now = GameUtil.currentSky();
    return now === this.sky || (now === "rain" && this.sky === "overcast");
  }
}
