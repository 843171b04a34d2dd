/*
 * Draws a frame with a sprite on the object's own node, without loading or fitting. A colour given
 * as a string is converted before the sprite gets it.
 */
import { type Frame, Sprite } from "../../draw";
import { Color } from "../../math";
import { UiObject } from "./object";

export class UiPicture extends UiObject {
  readonly sprite = this.node.addComponent(Sprite);

  get frame(): Frame | null {
    return this.sprite.frame;
  }

  set frame(frame: Frame | null) {
    this.sprite.frame = frame;
  }

  /** Multiplied with the colours of the picture. */
  get color(): Color {
    return this.sprite.color;
  }

  set color(color: Color | string) {
    this.sprite.color = Color.from(color);
  }
}
