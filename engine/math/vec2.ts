import { lerp } from "./numbers";

export interface Point {
  x: number;
  y: number;
}

/** Methods return new vectors. */
export class Vec2 implements Point {
  constructor(
    public x = 0,
    public y = 0,
  ) {}

  static from({ x, y }: Point): Vec2 {
    return new Vec2(x, y);
  }

  get length(): number {
    return Math.hypot(this.x, this.y);
  }

  plus(other: Point): Vec2 {
    return new Vec2(this.x + other.x, this.y + other.y);
  }

  minus(other: Point): Vec2 {
    return new Vec2(this.x - other.x, this.y - other.y);
  }

  times(factor: number): Vec2 {
    return new Vec2(this.x * factor, this.y * factor);
  }

  normalized(): Vec2 {
    return this.times(1 / (this.length || 1));
  }

  rotated(radians: number): Vec2 {
    const [cos, sin] = [Math.cos(radians), Math.sin(radians)];
    return new Vec2(this.x * cos - this.y * sin, this.x * sin + this.y * cos);
  }

  lerp(to: Point, share: number): Vec2 {
    return new Vec2(lerp(this.x, to.x, share), lerp(this.y, to.y, share));
  }

  dot(other: Point): number {
    return this.x * other.x + this.y * other.y;
  }

  cross(other: Point): number {
    return this.x * other.y - this.y * other.x;
  }

  distanceTo(other: Point): number {
    return Math.hypot(this.x - other.x, this.y - other.y);
  }
}
