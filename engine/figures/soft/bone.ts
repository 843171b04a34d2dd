import { toRadians } from "../../math";

export interface Spot {
  x: number;
  y: number;
}

/** A place with a direction, inside a figure: y down, degrees clockwise. */
export class Bone implements Spot {
  x = 0;
  y = 0;
  angle = 0;
  cos = 1;
  sin = 0;

  set(x: number, y: number, angle: number): this {
    this.x = x;
    this.y = y;
    this.angle = angle;
    this.cos = Math.cos(toRadians(angle));
    this.sin = Math.sin(toRadians(angle));
    return this;
  }

  /** A place told from another bone. */
  on(parent: Bone, x: number, y: number, angle = 0): this {
    const { cos, sin } = parent;
    return this.set(parent.x + x * cos - y * sin, parent.y + x * sin + y * cos, parent.angle + angle);
  }
}

/** A line that a soft piece follows. */
export interface Guide {
  /** What `edge` has found. */
  readonly px: number;
  readonly py: number;
  /** Goes to a height of the piece's drawing. */
  at(y: number): void;
  /** Goes sideways from there. */
  edge(x: number): void;
}
