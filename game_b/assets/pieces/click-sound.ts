import { Component } from "#engine/node";
import { Core } from "../../scripts/core/core";

/** Every button is heard. */
export class ClickSound extends Component {
  override onEnable(): void {
    this.node.on("click", () => Core.audio?.playSound("btn"), this);
  }

  override onDisable(): void {
    this.node.offAll(this);
  }
}
