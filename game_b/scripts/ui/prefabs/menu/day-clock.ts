import { Label } from "#engine/draw";
import { Component } from "#engine/node";
import { CONSTANT_NAME, Core } from "../../../core";

/** The day and the hour of the game, on the HUD's information. */
export class DayClock extends Component {
  override start(): void {
    this.#show();
    this.schedule(() => this.#show(), Core.config.getConstantConfig(CONSTANT_NAME.TimeCycle) || 1);
  }

  #show(): void {
    this.node.getChildByName("$dateLb")!.getComponent(Label)!.text = Core.calendar.date;
    this.node.getChildByName("$timeLb")!.getComponent(Label)!.text = Core.calendar.time;
  }
}
