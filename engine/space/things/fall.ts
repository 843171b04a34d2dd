import { Vec3 } from "../../math";
import { Component } from "../../node";

/** Moves its node like a falling object, without collisions. Values are in the parent's coordinates. */
export class Fall extends Component {
  static override stored = ["velocity", "spin", "gravity", "seconds"];

  velocity = new Vec3();
  /** In degrees per second, which are added to the Euler angles. */
  spin = new Vec3();
  gravity = 9.81;
  /** The time until the node is destroyed. */
  seconds = Infinity;

  override update(dt: number): void {
    const { node, velocity } = this;
    const gained = this.gravity * dt;
    node.position = node.position.plus(velocity.minus({ x: 0, y: gained / 2 }).times(dt));
    node.euler = node.euler.plus(this.spin.times(dt));
    this.velocity = velocity.minus({ x: 0, y: gained });
    this.seconds -= dt;
    if (this.seconds <= 0) node.destroy();
  }
}
