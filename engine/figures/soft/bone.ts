import { toRadians } from "../../math";

export interface Spot {
  x: number;
  y: number;
}

/** A position and direction in the coordinates of a figure, with y down and clockwise degrees. */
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

  /** Sets the position and angle relative to another bone. */
  on(parent: Bone, x: number, y: number, angle = 0): this {
    const { cos, sin } = parent;
    return this.set(parent.x + x * cos - y * sin, parent.y + x * sin + y * cos, parent.angle + angle);
  }
}

/** A line along which pieces are bent. */
export interface Guide {
  /** The result of `edge`. */
  readonly px: number;
  readonly py: number;
  /** Selects the point of the line that belongs to this y coordinate of the drawing. */
  at(y: number): void;
  /** Calculates the point at this distance beside the line. */
  edge(x: number): void;
}
