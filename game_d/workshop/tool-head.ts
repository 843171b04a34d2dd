import { Component, type Node } from "#engine/node";
import { group } from "#engine/space";
import { carriage, turnGreen } from "../assets/main/models";
import { type HeadShape, mountedHead, SHAFT_HEIGHT } from "../levels";
import type { Level } from "./level";
import { BLOCK_DEPTH } from "./look/block";
import { move, moveAway } from "./motion";

const SLIDE = 500;
/**
 * Seen from above, the head covers slightly less wood than it cuts. With this offset its lower edge matches the new
 * edge of the wood.
 */
const NEARER = 0.03 - BLOCK_DEPTH / 2;

/** The rotating head of one step, with its mount. */
export class ToolHead extends Component {
  shape!: HeadShape;
  /** From 0 to 1: how hard it works. It vibrates accordingly. */
  strain = 0;

  #rig!: Node;
  #mount!: Node;
  #drum!: Node;

  static mount({ root, model, content }: Level, step: number): ToolHead {
    const number = model.LevelRecipe[step];
    const shape = mountedHead(number);
    const drum = content.take("moshi", Math.abs(number) - 1);
    // Mirrored and not rotated, since it would seem to spin backwards. Both cut the same.
    drum.scaleX = Math.sign(number);
    const mount = carriage(model.LevelRecipe.length, step, shape.reach);
    const rig = group("rig", [drum, mount]);
    const head = group("moshi", [rig], { at: [-2, SHAFT_HEIGHT, NEARER] }).addComponent(ToolHead, { shape });
    head.#rig = rig;
    head.#mount = mount;
    head.#drum = drum;
    root.addChild(head.node);
    return head;
  }

  /** Shows that its work is done. */
  turnGreen(step: number, steps: number): void {
    turnGreen(this.#mount, steps, step);
  }

  slideIn(): Promise<void> {
    return move(this.node, { x: 0 }, SLIDE);
  }

  slideAway(): void {
    this.strain = 0;
    moveAway(this.node, { x: this.node.x + 5 }, SLIDE);
  }

  override update(): void {
    this.#drum.eulerX += 5;
    this.#rig.y = this.strain * 0.005 * Math.sin(this.#drum.eulerX * 0.45);
  }
}
