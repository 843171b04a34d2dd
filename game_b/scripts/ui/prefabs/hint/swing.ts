import type { Node } from "#engine/node";
import { ease, stopTweens, tween } from "#engine/time";

/** Swings a node about its anchor endlessly. */
export function swing(node: Node): void {
  stopTweens(node);
  tween(node)
    .to(0.5, { angle: 25 }, { easing: ease.sineInOut })
    .to(0.5, { angle: -10 }, { easing: ease.sineInOut })
    .forever()
    .start();
}
