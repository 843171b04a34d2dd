import { Component } from "../node";
import { FINGER_EVENTS, type Touch } from "./touch";

const SWALLOWED = [...FINGER_EVENTS, "hover", "wheel"];

/** While enabled, its node swallows every touch meant for what is drawn below it. */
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
