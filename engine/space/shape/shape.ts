import { BufferAttribute, type BufferGeometry, Matrix4 } from "three";
import { toCreasedNormals } from "three/addons/utils/BufferGeometryUtils.js";
import { Mat4, Quat, toRadians, Vec3 } from "../../math";
import { Shared } from "../shared";
import { linear, type Tone, type Triple, vec } from "../triple";
import { cut, type Plane } from "./cut";
import { plain } from "./geometry";

export interface Corner {
  position: Vec3;
  normal: Vec3;
  index: number;
}

/** It is scaled first, then rotated (in degrees, in the order Z, X, Y), then moved. */
export interface Placing {
  at?: Triple;
  turn?: Triple;
  scale?: Triple | number;
}

/** Triangles. Their corners have the attributes "position", "normal", "uv" and "color", and any others. */
export class Shape extends Shared {
  #source: BufferGeometry | (() => Shape);

  /** Use `shapes` to create one. */
  constructor(source: BufferGeometry | (() => Shape)) {
    super();
    this.#source = typeof source === "function" ? source : plain(source);
  }

  /** Only used inside `engine/space`. */
  get geometry(): BufferGeometry {
    this.make();
    return this.#source as BufferGeometry;
  }

  /** Calls the function that was given to `shapes.later` now. */
  make(): void {
    if (typeof this.#source === "function") this.#source = this.#source().geometry;
  }

  get cornerCount(): number {
    return this.geometry.attributes.position.count;
  }

  /** The indices of three corners per triangle, counter-clockwise when seen from outside. */
  get indices(): ArrayLike<number> {
    return this.geometry.index!.array;
  }

  get bounds(): { min: Vec3; max: Vec3; size: Vec3; center: Vec3 } {
    const { geometry } = this;
    if (!geometry.boundingBox) geometry.computeBoundingBox();
    const [min, max] = [Vec3.from(geometry.boundingBox!.min), Vec3.from(geometry.boundingBox!.max)];
    return { min, max, size: max.minus(min), center: min.lerp(max, 0.5) };
  }

  /** The values of an attribute, corner by corner. They aren't copied: call `changed` after writing to them. */
  values(name: string): Float32Array {
    return (this.geometry.attributes[name]?.array as Float32Array) ?? new Float32Array();
  }

  changed(...names: string[]): void {
    const { geometry } = this;
    for (const name of names) geometry.attributes[name].needsUpdate = true;
    if (names.includes("position")) geometry.boundingBox = geometry.boundingSphere = null;
  }

  // All methods below return a new shape.

  placed({ at = [0, 0, 0], turn = [0, 0, 0], scale = 1 }: Placing): Shape {
    const matrix = Mat4.compose(vec(at), Quat.fromEuler(vec(turn)), vec(scale));
    const geometry = this.geometry.clone().applyMatrix4(new Matrix4().fromArray(matrix.values));
    if (matrix.determinant < 0) geometry.index!.array.reverse();
    return new Shape(geometry);
  }

  moved(x: number, y: number, z: number): Shape {
    return this.placed({ at: [x, y, z] });
  }

  turned(x: number, y: number, z: number): Shape {
    return this.placed({ turn: [x, y, z] });
  }

  scaled(x: number, y = x, z = x): Shape {
    return this.placed({ scale: [x, y, z] });
  }

  painted(tone: Tone | ((corner: Corner) => Tone)): Shape {
    if (typeof tone === "function") return this.with("color", 3, (corner) => linear(tone(corner)));
    const light = linear(tone);
    const values = new Float32Array(this.cornerCount * 3);
    for (let at = 0; at < values.length; at++) values[at] = light[at % 3];
    return this.with("color", 3, values);
  }

  /** Sets an attribute with `size` values per corner. */
  with(name: string, size: number, values: ArrayLike<number> | ((corner: Corner) => ArrayLike<number> | Vec3)): Shape {
    const array = typeof values === "function" ? this.#gather(size, values) : new Float32Array(values);
    const geometry = this.geometry.clone().setAttribute(name, new BufferAttribute(array, size));
    return new Shape(geometry);
  }

  /** Moves each corner, and calculates the normals again. */
  bent(place: (corner: Corner) => Triple | Vec3): Shape {
    const shape = this.with("position", 3, place);
    shape.geometry.computeVertexNormals();
    return shape;
  }

  /** Makes the surface smooth, except at edges with an angle of more than `degrees`. */
  creased(degrees: number): Shape {
    // three.js rounds the positions to hundredths, which isn't precise enough for small shapes.
    const zoom = 100 / (this.bounds.size.length || 1);
    const geometry = this.geometry.toNonIndexed();
    const position = geometry.attributes.position.clone();
    const creased = toCreasedNormals(geometry.scale(zoom, zoom, zoom), toRadians(degrees));
    return new Shape(creased.setAttribute("position", position));
  }

  /**
   * Returns the part on that side of the plane to which its normal points. With `cap`, the cut is closed with this
   * colour.
   */
  cut(plane: Plane, cap?: Tone): Shape {
    return new Shape(cut(this.geometry, plane, cap));
  }

  protected onUnused(): void {
    if (typeof this.#source !== "function") this.#source.dispose();
  }

  #gather(size: number, valueAt: (corner: Corner) => ArrayLike<number> | Vec3): Float32Array {
    const array = new Float32Array(this.cornerCount * size);
    const [positions, normals] = [this.values("position"), this.values("normal")];
    const read = (from: Float32Array, at: number) => new Vec3(from[at], from[at + 1], from[at + 2]);
    for (let index = 0; index < this.cornerCount; index++) {
      const value = valueAt({ position: read(positions, index * 3), normal: read(normals, index * 3), index });
      array.set(value instanceof Vec3 ? [value.x, value.y, value.z] : value, index * size);
    }
    return array;
  }
}
