import { Component } from "#engine/node";
import { Button } from "#engine/widgets";
import { Core } from "../core";

/** Lets a button be heard, and shrink under the finger. */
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
