import { clamp } from "../../math";
import type { Guide } from "./bone";

/**
 * A guide for arms and legs: a tube with one joint, which is rounded on the outer side of the bend and has a crease on
 * the inner side.
 */
export class Hose implements Guide {
  x = 0;
  y = 0;
  ax = 1;
  ay = 0;
  px = 0;
  py = 0;

  #x0 = 0;
  #y0 = 0;
  #x1 = 0;
  #y1 = 0;
  #x2 = 0;
  #y2 = 0;
  #height = 0;
  /**
   * The direction from the joint to the crease, and how much longer the crease is at a greater distance from the joint.
   */
  #creaseX = 0;
  #creaseY = 0;
  #slope = 0;

  /**
   * `upper` and `lower` are the lengths in the drawing, `bend` is the length on both sides of the joint that is
   * rounded.
   */
  constructor(
    private readonly upper: number,
    private readonly lower: number,
    private readonly bend: number,
  ) {}

  /** Sets the start, the joint and the end. */
  set(x0: number, y0: number, x1: number, y1: number, x2: number, y2: number): void {
    this.#x0 = x0;
    this.#y0 = y0;
    this.#x1 = x1;
    this.#y1 = y1;
    this.#x2 = x2;
    this.#y2 = y2;
    const [a, b] = [Math.hypot(x1 - x0, y1 - y0) || 1, Math.hypot(x2 - x1, y2 - y1) || 1];
    const [ux, uy, wx, wy] = [(x1 - x0) / a, (y1 - y0) / a, (x2 - x1) / b, (y2 - y1) / b];
    const half = Math.min(Math.acos(clamp(ux * wx + uy * wy, -1, 1)) / 2, 1.2);
    const [sideX, sideY] = [uy + wy, -ux - wx];
    const length = (Math.hypot(sideX, sideY) || 1) * Math.cos(half);
    this.#creaseX = sideX / length;
    this.#creaseY = sideY / length;
    this.#slope = Math.tan(half) * Math.sign(uy * wx - ux * wy);
  }

  at(y: number): void {
    const { upper, lower, bend } = this;
    const [x1, y1] = [this.#x1, this.#y1];
    // The directions of both halves, scaled to their lengths in the drawing.
    const [ax, ay] = [(x1 - this.#x0) / upper, (y1 - this.#y0) / upper];
    const [bx, by] = [(this.#x2 - x1) / lower, (this.#y2 - y1) / lower];
    this.#height = y;
    if (y <= upper - bend) this.#stand(this.#x0 + ax * y, this.#y0 + ay * y, ax, ay);
    else if (y >= upper + bend) this.#stand(x1 + bx * (y - upper), y1 + by * (y - upper), bx, by);
    else {
      const t = (y - upper + bend) / (2 * bend);
      const [back, on] = [-bend * (1 - t), bend * t];
      this.#stand(
        x1 + ax * back * (1 - t) + bx * on * t,
        y1 + ay * back * (1 - t) + by * on * t,
        bx * t + ax * (1 - t),
        by * t + ay * (1 - t),
      );
    }
  }

  edge(x: number): void {
    const isCreased = Math.abs(this.#height - this.upper) < x * this.#slope;
    this.px = isCreased ? this.#x1 + this.#creaseX * x : this.x + this.ax * x;
    this.py = isCreased ? this.#y1 + this.#creaseY * x : this.y + this.ay * x;
  }

  #stand(x: number, y: number, alongX: number, alongY: number): void {
    const length = Math.hypot(alongX, alongY) || 1;
    this.x = x;
    this.y = y;
    this.ax = alongY / length;
    this.ay = -alongX / length;
  }
}
