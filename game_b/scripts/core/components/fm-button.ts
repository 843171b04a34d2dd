import { Component } from "#engine/node";
import { Button } from "#engine/widgets";
import { Core } from "../core";

/** Adds a click sound to a button, and shrinks it while it is pressed. */
export class FMButton extends Component {
  static override requires = [Button];

  override onLoad(): void {
    answerFinger(this);
  }
}

export function answerFinger({ node }: Component): void {
  node.getComponent(Button)!.transition = "scale";
  node.on("click", () => Core.audio?.playSound("btn"));
}
