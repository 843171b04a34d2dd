import { Component, type Node } from "#engine/node";

/** Moves distant objects more slowly than the street (parallax). */
export class Depth extends Component {
  static override stored = ["street", "share"];

  street!: Node;
  /** Movement as a fraction of the street's. */
  share = 0.4;

  override lateUpdate(): void {
    this.node.x = this.street.x * this.share;
  }
}
