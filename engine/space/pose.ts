import { Euler, Matrix4, Quaternion, Vector3 } from "three";
import { type Point3, toDegrees, toRadians, Vec3 } from "../math";
import { Change, type Node, type Watcher } from "../node";

const [position, euler, rotation, scale] = [new Vector3(), new Euler(0, 0, 0, "YXZ"), new Quaternion(), new Vector3()];
let stamps = 0;

/** The world matrix of a node. It is only calculated again if the node or an ancestor has moved. */
export class Pose implements Watcher {
  /** Increased when a node with a pose is shown or hidden, and when children or things are added or removed. */
  static makeup = 0;

  readonly world = new Matrix4();

  #moved = true;
  #stamp = 0;
  #parentStamp = 0;

  private constructor(private readonly node: Node) {}

  /** The result is up to date. */
  static of(node: Node): Pose {
    return Pose.watching(node).follow(node.parent && Pose.of(node.parent));
  }

  /** The result may be outdated until `follow` is called. */
  static watching(node: Node): Pose {
    if (!(node.watcher instanceof Pose)) node.watcher = new Pose(node);
    return node.watcher as Pose;
  }

  changed(what: number): void {
    if (what & Change.Pose) this.#moved = true;
    if (what & (Change.Shown | Change.Children)) Pose.makeup++;
  }

  dispose(): void {}

  /** A number that changes together with `world`. */
  get stamp(): number {
    return this.#stamp;
  }

  /** Updates `world`. `parent` must already be up to date. */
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

/**
 * Rotates a node so that its -z axis points to a point in its parent's coordinates. This is the direction of cameras
 * and lights.
 */
export function lookAt(node: Node, target: Point3): void {
  const { x, y, z } = node.position.minus(target);
  node.euler = new Vec3(-toDegrees(Math.atan2(y, Math.hypot(x, z))), toDegrees(Math.atan2(x, z)), 0);
}
