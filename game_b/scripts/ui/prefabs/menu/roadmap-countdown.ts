import type { Label } from "#engine/draw";
import { Component, type Node } from "#engine/node";
import { Core, DATA_NAME, Util } from "../../../core";

/**
 * The time left to win back the family's house. It only runs while a HUD is visible, and nothing happens at its end.
 */
export class RoadmapCountdown extends Component {
  static override stored = ["plate", "label"];

  plate!: Node;
  label!: Label;

  override onLoad(): void {
    this.#show(Core.data.get(DATA_NAME.gamePlanCountDown));
  }

  override start(): void {
    if (Core.data.get(DATA_NAME.gamePlanCountDown) <= 0) return void this.#end();
    this.#step();
    this.schedule(this.#step, 1);
  }

  readonly #step = () => {
    const left = Core.data.get(DATA_NAME.gamePlanCountDown);
    if (left < 0) return void this.#end();
    this.#show(left);
    Core.data.set(DATA_NAME.gamePlanCountDown, { value: left - 1 });
  };

  #show(seconds: number): void {
    this.label.text = Util.formatTime(seconds) ?? "";
  }

  #end(): void {
    this.unschedule(this.#step);
    this.plate.active = false;
    this.label.text = "";
  }
}
