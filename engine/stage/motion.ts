import { part } from "../layout";
import { ease, scaled, tween } from "../time";
import { Script } from "./script";
import type { StageNode } from "./stage-node";

/** Enlarges a node immediately, then animates it back to its size. Its other animations continue: it may be fading in. */
export function bump(node: StageNode, scale = 1.25): void {
  node.setScale(scale);
  // It is set again after earlier tweens of the scale, so that this one wins.
  tween(node).set(scaled(scale)).to(0.23, scaled(1), { easing: ease.backOut }).start();
}

class Turning extends Script {
  degreesPerSecond = 0;

  override update(dt: number): void {
    this.owner.rotation = (this.owner.rotation + this.degreesPerSecond * dt) % 360;
  }
}

/** Use it in the `parts` of an element. It rotates continuously. */
export const turns = (degreesPerSecond: number) => part(Turning, { degreesPerSecond });
