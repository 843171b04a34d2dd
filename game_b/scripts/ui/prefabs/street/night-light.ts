import { type Hour, HourLight } from "./hours";

/** Shows a node only in the dark, like a lamp's glow. */
export class NightLight extends HourLight {
  static override stored = ["brightness"];

  /** Opacity at night, from 0 to 1. */
  brightness = 1;

  override onLoad(): void {
    this.refresh();
  }

  protected override show({ lamps }: Hour): void {
    this.node.opacity = 255 * this.brightness * lamps;
  }
}
