import { Component } from "../node";
import { FINGER_EVENTS, type Touch } from "./touch";

const SWALLOWED = [...FINGER_EVENTS, "hover", "wheel"];

/** While it is enabled, nodes drawn below its node get no touch events at points that the node covers. */
export class Blocker extends Component {
  override onEnable(): void {
    for (const type of SWALLOWED) this.node.on(type, swallow, this);
  }

  override onDisable(): void {
    for (const type of SWALLOWED) this.node.off(type, swallow, this);
  }
}

function swallow(touch: Touch): void {
  touch.stop();
}
