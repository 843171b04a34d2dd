import type { Node } from "#engine/node";
import { randomInt } from "../../util/draws";

const GAP = [20, 50] as const;

/** Moves a layer's clouds by one step. A cloud that has left on one side reappears on the other. */
export function cloudMoveAct(layer: Node, step = -2): void {
  const clouds = layer.children;
  const side = Math.sign(step);
  for (const cloud of clouds) cloud.x += step;
  for (const cloud of clouds) {
    if (cloud.x * side <= (layer.width + cloud.width) / 2) continue;
    const edge = Math.max(...clouds.map(({ x, width }) => width / 2 - x * side));
    cloud.x = -side * (edge + cloud.width / 2 + randomInt(...GAP));
  }
}
