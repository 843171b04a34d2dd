import { Vec3 } from "#engine/math";
import { Component, type Node } from "#engine/node";

/** A hidden piece that becomes visible and starts to spin as soon as it, or its parent, is moved or reparented. */
export class Loose extends Component {
  static override stored = ["spin"];

  /** In degrees per second. */
  spin = new Vec3();

  #home?: { parent: Node; ownY: number; parentY: number };

  override onLoad(): void {
    const { parent, y } = this.node;
    this.#home = { parent: parent!, ownY: y, parentY: parent!.y };
  }

  override update(dt: number): void {
    const { node } = this;
    const { parent, ownY, parentY } = this.#home!;
    if (node.parent === parent && node.y === ownY && parent.y === parentY) return;
    node.visible = true;
    node.euler = node.euler.plus(this.spin.times(dt));
  }
}
