import { clamp, toDegrees, toRadians } from "./numbers";
import { type Point3, Vec3 } from "./vec3";

/** A rotation. Euler angles are in degrees, applied in the order Z, X, Y. */
export class Quat {
  constructor(
    public x = 0,
    public y = 0,
    public z = 0,
    public w = 1,
  ) {}

  static about(axis: Point3, degrees: number): Quat {
    const half = toRadians(degrees) / 2;
    const { x, y, z } = Vec3.from(axis).normalized().times(Math.sin(half));
    return new Quat(x, y, z, Math.cos(half));
  }

  static fromEuler({ x, y, z = 0 }: Point3): Quat {
    const aboutZ = Quat.about({ x: 0, y: 0, z: 1 }, z);
    if (x === 0 && y === 0) return aboutZ;
    return Quat.about({ x: 0, y: 1 }, y)
      .times(Quat.about({ x: 1, y: 0 }, x))
      .times(aboutZ);
  }

  /** Returns the rotation that converts the axes to these unit vectors. */
  static fromAxes(x: Vec3, y: Vec3, z: Vec3): Quat {
    // All rows are the same quaternion with different factors. The longest one is the most precise.
    const rows = [
      [1 + x.x - y.y - z.z, x.y + y.x, z.x + x.z, y.z - z.y],
      [x.y + y.x, 1 - x.x + y.y - z.z, y.z + z.y, z.x - x.z],
      [z.x + x.z, y.z + z.y, 1 - x.x - y.y + z.z, x.y - y.x],
      [y.z - z.y, z.x - x.z, x.y - y.x, 1 + x.x + y.y + z.z],
    ];
    const best = rows.sort((a, b) => Math.hypot(...b) - Math.hypot(...a))[0];
    const length = Math.hypot(...best);
    return new Quat(best[0] / length, best[1] / length, best[2] / length, best[3] / length);
  }

  /** The result applies `other` first. */
  times(other: Quat): Quat {
    const { x, y, z, w } = this;
    return new Quat(
      w * other.x + x * other.w + y * other.z - z * other.y,
      w * other.y + y * other.w + z * other.x - x * other.z,
      w * other.z + z * other.w + x * other.y - y * other.x,
      w * other.w - x * other.x - y * other.y - z * other.z,
    );
  }

  inverse(): Quat {
    return new Quat(-this.x, -this.y, -this.z, this.w);
  }

  rotate(point: Point3): Vec3 {
    const axis = Vec3.from(this);
    const twice = axis.cross(point).times(2);
    return twice.times(this.w).plus(axis.cross(twice)).plus(point);
  }

  toEuler(): Vec3 {
    const { x, y, z, w } = this;
    const sinX = clamp(2 * (w * x - y * z), -1, 1);
    const aboutX = toDegrees(Math.asin(sinX));
    const angle = (sin: number, cos: number) => toDegrees(Math.atan2(2 * sin, 1 - 2 * cos));
    const looksStraightUpOrDown = Math.abs(sinX) > 1 - 1e-12;
    if (looksStraightUpOrDown) return new Vec3(aboutX, angle(w * y - x * z, y * y + z * z), 0);
    return new Vec3(aboutX, angle(x * z + w * y, x * x + y * y), angle(x * y + w * z, x * x + z * z));
  }
}
