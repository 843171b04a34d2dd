import { type Hour, HourLight } from "../prefabs/street/hours";

/** Shows a node only by day. */
export class Sunlight extends HourLight {
  override onLoad(): void {
    this.refresh();
  }

  protected override show({ lamps }: Hour): void {
    this.node.opacity = 255 * (1 - lamps);
  }
}
