import { Sprite } from "#engine/draw";
import { Color } from "#engine/math";
import { Component, registerComponent } from "#engine/node";

/** Lets all sprites of its node and the nodes below flash, by removing their tint for a moment. */
export default class BlinkWhite extends Component {
  static override stored = ["blinkDuration", "blinkCount", "blinkInterval"];

  blinkDuration = 0.1;
  blinkCount = 3;
  blinkInterval = 0.05;

  /** The sprites, with their colours before the flashes. */
  #own: { sprite: Sprite; color: Color }[] = [];
  #isWhite = false;

  override onLoad(): void {
    this.#collect();
  }

  /** If the sprites are already flashing, their colours are restored first. */
  startBlink(): void {
    this.stopBlink();
    this.#collect();
    this.#flash(0);
  }

  stopBlink(): void {
    this.unscheduleAll();
    this.#restore();
  }

  setSpritesColor(color: Color): void {
    for (const { sprite } of this.#own) if (sprite.isValid) sprite.color = color;
  }

  #collect(): void {
    this.#own = this.node.getComponentsInChildren(Sprite).map((sprite) => ({ sprite, color: sprite.color }));
  }

  #restore(): void {
    if (!this.#isWhite) return;
    this.#isWhite = false;
    for (const { sprite, color } of this.#own) if (sprite.isValid) sprite.color = color;
  }

  #flash(index: number): void {
    if (index >= this.blinkCount) return;
    this.#isWhite = true;
    this.setSpritesColor(Color.WHITE);
    this.scheduleOnce(() => {
      this.#restore();
      if (index < this.blinkCount - 1) this.scheduleOnce(() => this.#flash(index + 1), this.blinkInterval);
    }, this.blinkDuration);
  }
}

registerComponent("BlinkWhite", BlinkWhite);
