import { Sprite } from "#engine/draw";
import { lerp } from "#engine/math";
import { Component, Node } from "#engine/node";
import { JADE_SIZE, JadeRes } from "../jade";

interface Fall {
  right: number;
  down: number;
  opacity: number;
}

/** A long and a tight shadow, each for a lying and for a carried carving, in page pixels. */
const SHADOWS: [lying: Fall, carried: Fall][] = [
  [
    { right: 11, down: 17, opacity: 0.4 },
    { right: 26, down: 48, opacity: 0.38 },
  ],
  [
    { right: 2, down: 5, opacity: 0.55 },
    { right: 12, down: 30, opacity: 0 },
  ],
];

/** The shadow of a carving on the linen. */
export class CarvingShadow extends Component {
  #lift = 0;

  /** From 0 (lying) to 1 (carried). */
  get lift(): number {
    return this.#lift;
  }

  set lift(lift: number) {
    this.#lift = lift;
    for (const [at, node] of this.node.children.entries()) {
      const now = (what: keyof Fall) => lerp(SHADOWS[at][0][what], SHADOWS[at][1][what], lift);
      Object.assign(node, { x: now("right"), y: -now("down"), opacity: 255 * now("opacity") });
    }
  }

  async cast(type: string, scale: number): Promise<void> {
    const frame = await JadeRes.loadSpriteFrame(JadeRes.shadowUrl(type), () => this.node.isValid);
    if (!frame || !this.node.isValid) return;
    for (const _ of SHADOWS) {
      const node = Object.assign(new Node(), { layer: this.node.layer });
      node.setSize(JADE_SIZE * scale, JADE_SIZE * scale);
      this.node.addChild(node).addComponent(Sprite, { sizing: "node", frame });
    }
    this.lift = this.#lift;
  }
}
