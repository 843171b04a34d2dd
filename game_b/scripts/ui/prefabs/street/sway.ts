import { Component } from "#engine/node";

/** Cloth in the wind, a bucket on its rope: turns to and fro about its anchor. */
export class Sway extends Component {
  static override stored = ["degrees", "seconds", "delay"];

  degrees = 4;
  /** Of one swing to and fro. */
  seconds = 3;
  /** Lets neighbours swing out of step. */
  delay = 0;

  #time = 0;

  override update(dt: number): void {
    this.#time += dt;
    const turn = ((this.#time - this.delay) / this.seconds) * 2 * Math.PI;
    // A second, faster wave keeps it from ticking like a clock.
    this.node.angle = this.degrees * (0.8 * Math.sin(turn) + 0.2 * Math.sin(2.7 * turn));
  }
}
