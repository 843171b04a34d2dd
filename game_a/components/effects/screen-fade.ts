/*
 * Lets callers await a fade that the node's `Animation` plays. The clips must come from whoever
 * builds the node, and a caller who wants both fades has to await one before starting the other.
 */
import { Component, registerComponent } from "#engine/node";
import { Animation } from "#engine/widgets";
import { playAnimAsync } from "../../util/animation";

/** Plays the clips "fadeIn" and "fadeOut" of its node. Both methods return promises. */
export class Screenfade extends Component {
  static override requires = [Animation];

  override start(): void {
    console.log("fade", this);
  }

  async fadeIn(): Promise<void> {
    console.log("fade in");
    await playAnimAsync(this.node.addComponent(Animation), "fadeIn");
  }

  async fadeOut(): Promise<void> {
    console.log("fade out");
    await playAnimAsync(this.node.addComponent(Animation), "fadeOut");
  }
}

registerComponent("Screenfade", Screenfade);
