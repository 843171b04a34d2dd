import { Shape, Sprite } from "#engine/draw";
import { Color } from "#engine/math";
import { type Hour, HourLight } from "./hours";

/** Gives a picture the colour of the hour, or a sheet, which tints everything behind it. */
export class Dusk extends HourLight {
  static override stored = ["isSky", "strength"];

  /** Whether the sheet covers a view of the sky, which gets darker than the ground. */
  isSky = false;
  /** From 0 to 1. */
  strength = 1;

  override onLoad(): void {
    this.refresh();
  }

  protected override show({ sky, street }: Hour): void {
    const color = Color.WHITE.lerp(this.isSky ? sky : street, this.strength);
    const sheet = this.node.getComponent(Shape);
    (sheet ?? this.node.getComponent(Sprite)!).color = color;
    // By day a sheet has nothing to draw.
    if (sheet) sheet.enabled = !color.equals(Color.WHITE);
  }
}
