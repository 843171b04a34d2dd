import { Component } from "#engine/node";

/** Swings a node about its anchor, for things that move in the wind. */
export class Sway extends Component {
  static override stored = ["degrees", "seconds", "delay"];

  degrees = 4;
  /** Duration of one full swing. */
  seconds = 3;
  /** Shifts the phase, so that neighbours don't swing in step. */
  delay = 0;

  #time = 0;

  override update(dt: number): void {
    this.#time += dt;
    const turn = ((this.#time - this.delay) / this.seconds) * 2 * Math.PI;
    // A second, faster wave makes it less regular.
    this.node.angle = this.degrees * (0.8 * Math.sin(turn) + 0.2 * Math.sin(2.7 * turn));
  }
}
