import { Path } from "three";
import { toRadians } from "../../math";
import type { Pair } from "../triple";

/** A pen for the flat figures that `shapes.extrude` and `shapes.lathe` take as points. */
export class Outline {
  readonly #path = new Path();

  /** Centred. */
  static roundRect(width: number, height: number, radius: number): Outline {
    const [x, y] = [width / 2 - radius, height / 2 - radius];
    return new Outline()
      .arc(x, -y, radius, -90, 0)
      .arc(x, y, radius, 0, 90)
      .arc(-x, y, radius, 90, 180)
      .arc(-x, -y, radius, 180, 270);
  }

  /** The first call sets the pen down. */
  to(x: number, y: number): this {
    if (this.#path.curves.length === 0) this.#path.moveTo(x, y);
    this.#path.lineTo(x, y);
    return this;
  }

  curveTo(pullX: number, pullY: number, x: number, y: number): this {
    this.#path.quadraticCurveTo(pullX, pullY, x, y);
    return this;
  }

  /** Degrees, counter-clockwise from +x; it runs clockwise where `to` is the lesser. */
  arc(x: number, y: number, radius: number, from: number, to: number): this {
    this.#path.absarc(x, y, radius, toRadians(from), toRadians(to), to < from);
    return this;
  }

  /** `steps` for each curve, twice as many for an arc. */
  points(steps = 6): Pair[] {
    return this.#path.getPoints(steps).map(({ x, y }) => [x, y]);
  }
}
