import {
  DynamicDrawUsage,
  InstancedBufferAttribute,
  InstancedMesh,
  Matrix4,
  type Mesh as NativeMesh,
  Vector3,
} from "three";
import { compose } from "../pose";
import type { Placing, Shape } from "../shape/shape";
import { linear, type Tone } from "../triple";
import { Body } from "./body";

const [matrix, position, size] = [new Matrix4(), new Vector3(), new Vector3()];
const NOWHERE = [0, 0, 0] as const;

/** Draws many copies of a shape with one call. `capacity` and `attributes` must be set when it is added. */
export class Instances extends Body {
  static override stored = [...Body.stored, "capacity", "attributes", "count", "contents"];

  capacity = 1;
  /** The sizes of additional attributes for the material's GLSL: `{ top: 4 }` is `attribute vec4 top`. */
  attributes: Record<string, number> = {};
  /** The number of instances that are drawn, starting with the first. */
  count = Infinity;

  readonly #buffers = new Map<string, InstancedBufferAttribute>();
  #native?: InstancedMesh;
  #madeFrom?: Shape;

  /** The attributes of all instances. Clones get copies of them. */
  get contents(): Record<string, Float32Array> {
    return Object.fromEntries([...this.#buffers].map(([name, { array }]) => [name, array as Float32Array]));
  }

  set contents(contents: Record<string, Float32Array>) {
    for (const [name, values] of Object.entries(contents)) this.values(name).set(values);
  }

  /** Places an instance in the node's coordinates. Until then, it is invisible. */
  place(index: number, { at = NOWHERE, turn = NOWHERE, scale = 1 }: Placing): void {
    if (typeof scale === "number") size.setScalar(scale);
    else size.fromArray(scale);
    compose(matrix, position.fromArray(at), turn[0], turn[1], turn[2], size).toArray(this.values("matrix"), index * 16);
  }

  tint(index: number, tone: Tone): void {
    this.values("tint").set(linear(tone), index * 3);
  }

  /**
   * Returns the values of an attribute, which can be changed. Call it in each frame in which you change them, because
   * this also uploads them.
   */
  values(name: string): Float32Array {
    const buffer = this.#buffer(name);
    buffer.needsUpdate = true;
    return buffer.array as Float32Array;
  }

  override present(world: Matrix4): NativeMesh | null {
    return this.count > 0 ? super.present(world) : null;
  }

  override release(): void {
    super.release();
    this.#dropNative();
  }

  protected nativeFor(shape: Shape): InstancedMesh {
    if (shape !== this.#madeFrom) this.#dropNative();
    this.#madeFrom = shape;
    this.#native ??= this.#make(shape);
    this.#native.count = Math.min(this.count, this.capacity);
    this.#native.instanceColor = this.#buffers.get("tint") ?? null;
    return this.#native;
  }

  #make(shape: Shape): InstancedMesh {
    const geometry = shape.geometry.clone();
    for (const name of Object.keys(this.attributes)) geometry.setAttribute(name, this.#buffer(name));
    const native = new InstancedMesh(geometry, this.material!.native, 0);
    return Object.assign(native, { instanceMatrix: this.#buffer("matrix"), frustumCulled: false });
  }

  #buffer(name: string): InstancedBufferAttribute {
    const known = this.#buffers.get(name);
    if (known) return known;
    const size = { matrix: 16, tint: 3, ...this.attributes }[name];
    if (!size) throw new Error(`"${this.node.name}" has no attribute "${name}"`);
    const values = new Float32Array(this.capacity * size).fill(name === "tint" ? 1 : 0);
    const buffer = new InstancedBufferAttribute(values, size).setUsage(DynamicDrawUsage);
    this.#buffers.set(name, buffer);
    return buffer;
  }

  #dropNative(): void {
    this.#native?.geometry.dispose();
    this.#native?.dispose();
    this.#native = undefined;
  }
}
