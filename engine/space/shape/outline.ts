import { Path } from "three";
import { toRadians } from "../../math";
import type { Pair } from "../triple";

/** Creates outlines for `shapes.extrude` and `shapes.lathe`. */
export class Outline {
  readonly #path = new Path();

  /** The middle is at the origin. */
  static roundRect(width: number, height: number, radius: number): Outline {
    const [x, y] = [width / 2 - radius, height / 2 - radius];
    return new Outline()
      .arc(x, -y, radius, -90, 0)
      .arc(x, y, radius, 0, 90)
      .arc(-x, y, radius, 90, 180)
      .arc(-x, -y, radius, 180, 270);
  }

  /** Adds a line to this point. The first call defines the start. */
  to(x: number, y: number): this {
    if (this.#path.curves.length === 0) this.#path.moveTo(x, y);
    this.#path.lineTo(x, y);
    return this;
  }

  curveTo(pullX: number, pullY: number, x: number, y: number): this {
    this.#path.quadraticCurveTo(pullX, pullY, x, y);
    return this;
  }

  /** Angles are in degrees, counter-clockwise from the x axis. If `to` is less than `from`, the arc is clockwise. */
  arc(x: number, y: number, radius: number, from: number, to: number): this {
    this.#path.absarc(x, y, radius, toRadians(from), toRadians(to), to < from);
    return this;
  }

  /** There are `steps` points per curve, and twice as many per arc. */
  points(steps = 6): Pair[] {
    return this.#path.getPoints(steps).map(({ x, y }) => [x, y]);
  }
}
