import { Skeleton } from "#engine/figures";
import { Component, type Node } from "#engine/node";
import { ease, stopTweens, tween } from "#engine/time";
import { Core } from "../../core";
import { beGlad } from "./heroine";

/** While it moves, further touches have no effect. */
const BUSY_SECONDS = 2;

const WAYS = {
  hop(node: Node): void {
    const { scaleY } = node;
    tween(node)
      .to(0.08, { scaleY: scaleY * 0.94 })
      .to(0.35, { scaleY }, { easing: ease.backOut })
      .start();
  },
  /** Swings to rest. */
  sway(node: Node): void {
    const swing = tween(node);
    for (const angle of [9, -7, 4, -2, 0]) swing.to(0.16, { angle }, { easing: ease.sineInOut });
    swing.start();
  },
  /** Hides, and looks out again after a while. */
  duck(node: Node): void {
    tween(node).to(0.09, { scaleY: 0 }).delay(1.4).to(0.3, { scaleY: 1 }, { easing: ease.backOut }).start();
  },
  smile: (node: Node) => beGlad(node.getComponent(Skeleton)!),
};

/** Something in a room that answers a touch with a small movement and a sound. */
export class Answer extends Component {
  static override stored = ["way", "sound"];

  way: keyof typeof WAYS = "hop";
  sound = "rustles";
  #isBusy = false;

  override onLoad(): void {
    this.node.on("touch-end", this.#onTap, this);
  }

  #onTap(): void {
    if (this.#isBusy) return;
    this.#isBusy = true;
    stopTweens(this.node);
    WAYS[this.way](this.node);
    Core.audio2.playSound(`house/audio/${this.sound}`);
    this.scheduleOnce(() => {
      this.#isBusy = false;
    }, BUSY_SECONDS);
  }
}
