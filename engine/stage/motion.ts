import { part } from "../layout";
import { ease, scaled, stopTweens } from "../time";
import { Script } from "./script";
import type { StageNode } from "./stage-node";
import { tweenTo } from "./tween-to";

/** Enlarges a node immediately, then animates it back to its size. */
export function bump(node: StageNode, scale = 1.25): void {
  stopTweens(node);
  node.setScale(scale);
  tweenTo(node, scaled(1), 230, { easing: ease.backOut });
}

class Turning extends Script {
  degreesPerSecond = 0;

  override update(dt: number): void {
    this.owner.rotation = (this.owner.rotation + this.degreesPerSecond * dt) % 360;
  }
}

/** Use it in the `parts` of an element. It rotates continuously. */
export const turns = (degreesPerSecond: number) => part(Turning, { degreesPerSecond });
