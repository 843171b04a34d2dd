import { Quat } from "./quat";
import { type Point3, Vec3 } from "./vec3";

/** An affine transformation, as 16 numbers in column-major order. The last row is always 0 0 0 1. */
export class Mat4 {
  /** Whether it is only a translation, like that of most nodes. These can be multiplied and inverted faster. */
  #onlyMoves = false;
  #inverse?: Mat4 | null;

  constructor(readonly values: readonly number[] = [1, 0, 0, 0, 0, 1, 0, 0, 0, 0, 1, 0, 0, 0, 0, 1]) {}

  static fromColumns(x: Vec3, y: Vec3, z: Vec3, at: Point3): Mat4 {
    return new Mat4([x.x, x.y, x.z, 0, y.x, y.y, y.z, 0, z.x, z.y, z.z, 0, at.x, at.y, at.z ?? 0, 1]);
  }

  static translation(x: number, y: number, z = 0): Mat4 {
    const move = new Mat4([1, 0, 0, 0, 0, 1, 0, 0, 0, 0, 1, 0, x, y, z, 1]);
    move.#onlyMoves = true;
    return move;
  }

  static compose(position: Point3, rotation: Quat, scale: Point3): Mat4 {
    return Mat4.fromColumns(
      rotation.rotate({ x: scale.x, y: 0 }),
      rotation.rotate({ x: 0, y: scale.y }),
      rotation.rotate({ x: 0, y: 0, z: scale.z ?? 1 }),
      position,
    );
  }

  get position(): Vec3 {
    return this.column(3);
  }

  get determinant(): number {
    return this.column(0).cross(this.column(1)).dot(this.column(2));
  }

  column(index: number): Vec3 {
    return new Vec3(this.values[index * 4], this.values[index * 4 + 1], this.values[index * 4 + 2]);
  }

  /** The result applies `other` first. */
  times(other: Mat4): Mat4 {
    const m = this.values;
    const o = other.values;
    if (this.#onlyMoves && other.#onlyMoves) return Mat4.translation(m[12] + o[12], m[13] + o[13], m[14] + o[14]);
    const product = m.slice();
    for (let at = 0; at < 16; at += 4)
      for (let row = 0; row < 3; row++)
        product[at + row] = m[row] * o[at] + m[row + 4] * o[at + 1] + m[row + 8] * o[at + 2] + m[row + 12] * o[at + 3];
    return new Mat4(product);
  }

  /** Null if the scale of an axis is 0. */
  inverse(): Mat4 | null {
    this.#inverse ??= this.#invert();
    return this.#inverse;
  }

  transformDirection({ x, y, z = 0 }: Point3): Vec3 {
    const m = this.values;
    return new Vec3(m[0] * x + m[4] * y + m[8] * z, m[1] * x + m[5] * y + m[9] * z, m[2] * x + m[6] * y + m[10] * z);
  }

  transformPoint(point: Point3): Vec3 {
    return this.transformDirection(point).plus(this.position);
  }

  /**
   * The signs of the scale are ambiguous. Those of `like` are used if possible, otherwise with the opposite sign of x.
   */
  decompose(like: Point3 = { x: 1, y: 1 }): { position: Vec3; rotation: Quat; scale: Vec3 } {
    const signs = [like.x, like.y, like.z ?? 1].map((value): number => (value < 0 ? -1 : 1));
    if (signs[0] * signs[1] * signs[2] * this.determinant < 0) signs[0] *= -1;
    const [x, y, z] = signs.map((sign, index) => this.column(index).normalized().times(sign));
    const scale = new Vec3(...signs.map((sign, index) => sign * this.column(index).length));
    return { position: this.position, rotation: Quat.fromAxes(x, y, z), scale };
  }

  #invert(): Mat4 | null {
    if (this.#onlyMoves) return Mat4.translation(-this.values[12], -this.values[13], -this.values[14]);
    const { determinant } = this;
    if (determinant === 0) return null;
    const [x, y, z] = [this.column(0), this.column(1), this.column(2)];
    const [a, b, c] = [y.cross(z), z.cross(x), x.cross(y)].map((row) => row.times(1 / determinant));
    const back = this.position.times(-1);
    const at = new Vec3(a.dot(back), b.dot(back), c.dot(back));
    return Mat4.fromColumns(new Vec3(a.x, b.x, c.x), new Vec3(a.y, b.y, c.y), new Vec3(a.z, b.z, c.z), at);
  }
}
