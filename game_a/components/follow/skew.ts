import { toDegrees, toRadians, Vec3 } from "#engine/math";
import { Component, registerComponent } from "#engine/node";

/** Slants its node to the right, by rotating it in 3D. Accepts degrees between -90 and 90. */
export class Skew extends Component {
  static override stored = ["skew"];

  #skew = 0;

  get skew(): number {
    return this.#skew;
  }

  set skew(degrees: number) {
    this.#skew = degrees;
    const slope = Math.abs(Math.tan(toRadians(degrees)));
    const width = Math.sqrt(4 + slope ** 2) - slope;
    const turn = toDegrees(Math.acos(width / 2));
    const scale = 2 / width;
    this.node.euler = new Vec3(turn, degrees < 0 ? -turn : turn, 0);
    this.node.setScale(scale, scale, scale);
  }
}

registerComponent("Skew", Skew);
