import { Component, type Node } from "#engine/node";

/** Far things, which move less than the street when that is panned. */
export class Depth extends Component {
  static override stored = ["street", "share"];

  street!: Node;
  /** Of the street's own way. */
  share = 0.4;

  override lateUpdate(): void {
    this.node.x = this.street.x * this.share;
  }
}
