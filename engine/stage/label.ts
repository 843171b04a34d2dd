import { Label } from "../draw";
import { Color } from "../math";
import { StageNode } from "./stage-node";

export class StageLabel extends StageNode {
  readonly label = this.node.addComponent(Label);

  get text(): string {
    return this.label.text;
  }

  set text(text: string) {
    this.label.text = text;
  }

  /** "#rrggbb". An empty text selects the fill of the text style. */
  get color(): string {
    return this.label.color?.hex ?? "";
  }

  set color(color: string) {
    this.label.color = color ? Color.from(color) : null;
  }
}
