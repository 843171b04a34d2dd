import { TouchArea } from "../input";
import { part } from "../layout";
import type { Point } from "../math";
import { stopTweens, tween } from "../time";
import { Script } from "./script";
import type { StageNode } from "./stage-node";

/** Among an element's parts: it is the target of presses, though only its ancestors listen. */
export const TAKES_INPUT = part(TouchArea, { solid: true });

const FRAME = 1 / 24;

/** A press shrinks its node to 0.8 at once and lets it grow back. */
export class PressEffect extends Script {
  readonly #size = { share: 1 };
  #rest = { x: 1, y: 1 };

  override onBuilt(): void {
    this.#rest = { x: this.owner.scaleX, y: this.owner.scaleY };
    // A finger near the edge is still on it while it is small.
    const contains = ({ x, y }: Point) =>
      this.node.localRect.contains({ x: x * this.#size.share, y: y * this.#size.share });
    this.node.addComponent(TouchArea, { contains });
  }

  override onMouseDown(): void {
    const onUpdate = () => this.owner.setScale(this.#rest.x * this.#size.share, this.#rest.y * this.#size.share);
    stopTweens(this.#size);
    tween(this.#size)
      .to(FRAME, { share: 0.8 }, { onUpdate })
      .to(4 * FRAME, { share: 1 }, { onUpdate })
      .start();
  }
}

/** A circle or a rectangle about its middle, in stage pixels. */
export type Hole = Point & ({ radius: number } | { width: number; height: number });

/** The edge doesn't count. */
export function isInHole(hole: Hole, point: Point): boolean {
  const [x, y] = [Math.abs(point.x - hole.x), Math.abs(point.y - hole.y)];
  return "radius" in hole ? Math.hypot(x, y) < hole.radius : x < hole.width / 2 && y < hole.height / 2;
}

/** Lets a node swallow the pointer everywhere, also beside the stage, except in the hole. */
export function withHole(node: StageNode, hole: Hole): void {
  const contains = (local: Point) => !isInHole(hole, node.toStage(node.fromWorld(node.node.toWorld(local))));
  node.addScript(TouchArea, { solid: true, passThrough: false, contains });
}
