import { Euler, Matrix4, Quaternion, Vector3 } from "three";
import { type Point3, toDegrees, toRadians, Vec3 } from "../math";
import { Change, type Node, type Watcher } from "../node";

const [position, euler, rotation, scale] = [new Vector3(), new Euler(0, 0, 0, "YXZ"), new Quaternion(), new Vector3()];
let stamps = 0;

/** A node's world matrix, worked out again only when it or an ancestor has moved. */
export class Pose implements Watcher {
  /** Counts up whenever a node that has a pose shows or hides, or gains or loses a child or a thing. */
  static makeup = 0;

  readonly world = new Matrix4();

  #moved = true;
  #stamp = 0;
  #parentStamp = 0;

  private constructor(private readonly node: Node) {}

  /** Right at once after any change. */
  static of(node: Node): Pose {
    return Pose.watching(node).follow(node.parent && Pose.of(node.parent));
  }

  /** It may be out of date until it follows its parent's. */
  static watching(node: Node): Pose {
    if (!(node.watcher instanceof Pose)) node.watcher = new Pose(node);
    return node.watcher as Pose;
  }

  changed(what: number): void {
    if (what & Change.Pose) this.#moved = true;
    if (what & (Change.Shown | Change.Children)) Pose.makeup++;
  }

  dispose(): void {}

  /** Another number after each change of `world`. */
  get stamp(): number {
    return this.#stamp;
  }

  /** `parent` must be up to date. */
  follow(parent: Pose | null): this {
    const parentStamp = parent ? parent.#stamp : 0;
    if (!this.#moved && parentStamp === this.#parentStamp) return this;
    const { node, world } = this;
    position.set(node.x, node.y, node.z);
    compose(world, position, node.eulerX, node.eulerY, node.eulerZ, scale.set(node.scaleX, node.scaleY, node.scaleZ));
    if (parent) world.premultiply(parent.world);
    this.#moved = false;
    this.#parentStamp = parentStamp;
    this.#stamp = ++stamps;
    return this;
  }
}

export function compose(into: Matrix4, at: Vector3, x: number, y: number, z: number, size: Vector3): Matrix4 {
  return into.compose(at, rotation.setFromEuler(euler.set(toRadians(x), toRadians(y), toRadians(z))), size);
}

/** Turns a node's -z, along which cameras look and lights shine, towards a point of its parent's space. */
export function lookAt(node: Node, target: Point3): void {
  const { x, y, z } = node.position.minus(target);
  node.euler = new Vec3(-toDegrees(Math.atan2(y, Math.hypot(x, z))), toDegrees(Math.atan2(x, z)), 0);
}
