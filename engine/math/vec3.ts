import { lerp } from "./numbers";
import type { Point } from "./vec2";

/** z is 0 by default. */
export interface Point3 extends Point {
  z?: number;
}

/** Methods return new vectors. */
export class Vec3 implements Point3 {
  constructor(
    public x = 0,
    public y = 0,
    public z = 0,
  ) {}

  static from({ x, y, z }: Point3): Vec3 {
    return new Vec3(x, y, z);
  }

  get length(): number {
    return Math.hypot(this.x, this.y, this.z);
  }

  plus({ x, y, z = 0 }: Point3): Vec3 {
    return new Vec3(this.x + x, this.y + y, this.z + z);
  }

  minus({ x, y, z = 0 }: Point3): Vec3 {
    return new Vec3(this.x - x, this.y - y, this.z - z);
  }

  times(factor: number): Vec3 {
    return new Vec3(this.x * factor, this.y * factor, this.z * factor);
  }

  normalized(): Vec3 {
    return this.times(1 / (this.length || 1));
  }

  lerp({ x, y, z = 0 }: Point3, share: number): Vec3 {
    return new Vec3(lerp(this.x, x, share), lerp(this.y, y, share), lerp(this.z, z, share));
  }

  dot({ x, y, z = 0 }: Point3): number {
    return this.x * x + this.y * y + this.z * z;
  }

  cross({ x, y, z = 0 }: Point3): Vec3 {
    return new Vec3(this.y * z - this.z * y, this.z * x - this.x * z, this.x * y - this.y * x);
  }

  distanceTo(other: Point3): number {
    return this.minus(other).length;
  }
}
