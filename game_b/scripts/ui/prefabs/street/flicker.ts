import { Component } from "#engine/node";

/** A flickering flame. The anchor must be at its base. */
export class Flicker extends Component {
  #time = 0;

  override update(dt: number): void {
    this.#time += dt;
    const lick = Math.sin(this.#time * 9) * 0.05 + Math.sin(this.#time * 23) * 0.03;
    this.node.setScale(1 - lick, 1 + lick);
    this.node.angle = Math.sin(this.#time * 5) * 2;
  }
}
