import { Component, type Node, registerComponent } from "#engine/node";

/** Scales a node to a given length. */
export class ComLength extends Component {
  static override stored = ["baseLength", "scalarTarget"];

  /** The node's length at scale 1. */
  baseLength = 1;
  scalarTarget: Node | null = null;

  setLength(length: number): void {
    if (this.scalarTarget) this.scalarTarget.scaleX = length / this.baseLength;
  }
}

registerComponent("ComLength", ComLength);
