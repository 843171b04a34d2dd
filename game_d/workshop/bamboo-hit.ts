import type { Point } from "#engine/math";
import { Component, type Node } from "#engine/node";
import { overlapping } from "#engine/space";
import { ease, random } from "#engine/time";
import { move } from "./motion";

const GROUP_NAME = /^(\d|1[0-5])$/;

/** Throws a node up and to the side; then it falls out of the picture. */
export async function toss(node: Node, by: Point, milliseconds: number): Promise<void> {
  await move(node, { x: node.x + by.x, y: node.y + by.y }, milliseconds, ease.circOut);
  await move(node, { y: node.y - 8 }, 800, ease.circIn);
}

const anyWay = (): Point => ({ x: 2 * random() - 1, y: 3 * random() });

/** Attached to the tool during a swing: knocks one piece out of each group of the target that it touches. */
export class BambooHitScript extends Component {
  target!: Node;

  readonly #knocked = new Set<Node>();

  override lateUpdate(): void {
    for (const piece of overlapping(this.node, this.target)) {
      const group = piece.parent!;
      if (!GROUP_NAME.test(group.name) || this.#knocked.has(group)) continue;
      this.#knocked.add(group);
      const flying = this.target.parent!.addChild(piece.name === "0" ? piece : group.children.at(-1)!);
      flying.z = this.target.z;
      toss(flying, anyWay(), 800).then(() => flying.destroy());
      toss(group, anyWay(), 1000);
    }
  }
}
