import { toDegrees, toRadians } from "../../math";
import type { Guide } from "./bone";

/** A guide for trunks: an arc that starts at the hip. Coordinates above the hip are negative. */
export class Spine implements Guide {
  x = 0;
  y = 0;
  ax = 1;
  ay = 0;
  px = 0;
  py = 0;
  angle = 0;

  #x0 = 0;
  #y0 = 0;
  #lean = 0;
  #curve = 0;
  #stretch = 1;

  constructor(private readonly length: number) {}

  /** `lean` is the angle at the hip, `curl` is added to it up to the top. */
  set(x: number, y: number, lean: number, curl: number, stretch = 1): void {
    this.#x0 = x;
    this.#y0 = y;
    this.#lean = toRadians(lean);
    this.#curve = toRadians(curl) / this.length;
    this.#stretch = stretch;
  }

  at(y: number): void {
    const [lean, curve, stretch] = [this.#lean, this.#curve, this.#stretch];
    const [up, down] = [Math.max(0, -y), Math.max(0, y)];
    const angle = lean + curve * up;
    const isStraight = Math.abs(curve) < 1e-5;
    const across = isStraight ? Math.sin(lean) * up : (Math.cos(lean) - Math.cos(angle)) / curve;
    const high = isStraight ? Math.cos(lean) * up : (Math.sin(angle) - Math.sin(lean)) / curve;
    this.x = this.#x0 + stretch * across - Math.sin(lean) * down * 0.4;
    this.y = this.#y0 - stretch * high + down;
    this.ax = Math.cos(angle);
    this.ay = Math.sin(angle);
    this.angle = toDegrees(angle);
  }

  edge(x: number): void {
    this.px = this.x + this.ax * x;
    this.py = this.y + this.ay * x;
  }
}
