/*
 * Turns the node `jupian` about its x axis by roughly 5.7 degrees per frame, however long the
 * frame is, if it was found.
 */
import { toDegrees } from "#engine/math";
import { Component, type Node } from "#engine/node";
import { Fw } from "../../../framework";

const TURN_PER_FRAME = toDegrees(0.1);

export class SawSpinner extends Component {
  #blade: Node | null = null;

  override onEnable(): void {
    this.#blade = Fw.d3.findChild(this.node, "jupian");
  }

  override update(): void {
    if (this.#blade) this.#blade.eulerX = (this.#blade.eulerX + TURN_PER_FRAME) % 360;
  }
}
