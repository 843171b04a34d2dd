import { TouchArea } from "../input";
import { part } from "../layout";
import type { Point } from "../math";
import type { Node } from "../node";
import { stopTweens, tween } from "../time";
import { Script } from "./script";
import type { StageNode } from "./stage-node";

/**
 * Use it in the `parts` of an element. The element can be the target of pointer events even if only its ancestors
 * listen.
 */
export const TAKES_INPUT = part(TouchArea, { solid: true });

/**
 * The touch area doesn't shrink with the node, so that a finger near the edge stays inside. `share` returns to
 * which fraction of its size the node has shrunk.
 */
export function keepTouchArea(node: Node, share: () => number): void {
  const contains = ({ x, y }: Point) => node.localRect.contains({ x: x * share(), y: y * share() });
  node.addComponent(TouchArea, { contains });
}

const FRAME = 1 / 24;

/** When its node is pressed, it shrinks to 80 % and grows back. */
export class PressEffect extends Script {
  readonly #size = { share: 1 };
  #rest = { x: 1, y: 1 };

  override onBuilt(): void {
    this.#rest = { x: this.owner.scaleX, y: this.owner.scaleY };
    keepTouchArea(this.node, () => this.#size.share);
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

/** A circle or a rectangle. `x` and `y` are its middle, in stage coordinates. */
export type Hole = Point & ({ radius: number } | { width: number; height: number });

/** Points on the edge are outside. */
export function isInHole(hole: Hole, point: Point): boolean {
  const [x, y] = [Math.abs(point.x - hole.x), Math.abs(point.y - hole.y)];
  return "radius" in hole ? Math.hypot(x, y) < hole.radius : x < hole.width / 2 && y < hole.height / 2;
}

/** Makes a node block the pointer everywhere except in the hole, also outside the stage. */
export function withHole(node: StageNode, hole: Hole): void {
  const contains = (local: Point) => !isInHole(hole, node.toStage(node.fromWorld(node.node.toWorld(local))));
  node.addScript(TouchArea, { solid: true, passThrough: false, contains });
}
