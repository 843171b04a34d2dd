import { Shape } from "../../draw";
import { Color } from "../../math";
import { UiObject } from "./object";

/** A rectangle with one colour, which may be transparent. */
export class UiShape extends UiObject {
  readonly shape = this.node.addComponent(Shape);

  get color(): Color {
    return this.shape.color;
  }

  set color(color: Color | string) {
    this.shape.color = Color.from(color);
  }
}
