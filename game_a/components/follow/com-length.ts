import { Component, type Node, registerComponent } from "#engine/node";

/** Stretches a node to a length. */
export class ComLength extends Component {
  static override stored = ["baseLength", "scalarTarget"];

  /** The length at scale 1. */
  baseLength = 1;
  scalarTarget: Node | null = null;

  setLength(length: number): void {
    if (this.scalarTarget) this.scalarTarget.scaleX = length / this.baseLength;
  }
}

registerComponent("ComLength", ComLength);
