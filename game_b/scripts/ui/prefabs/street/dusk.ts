import { Shape } from "#engine/draw";
import { Color } from "#engine/math";
import { type Hour, HourLight } from "./hours";

/** Gives a sheet the colour of the hour, in which it tints everything behind it. */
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
    const sheet = this.node.getComponent(Shape)!;
    sheet.color = Color.WHITE.lerp(this.isSky ? sky : street, this.strength);
    // By day there is nothing to draw.
    sheet.enabled = !sheet.color.equals(Color.WHITE);
  }
}
