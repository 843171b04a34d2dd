import { Matrix4, Ray as NativeRay } from "three";
import { type Point3, Vec3 } from "../../math";
import type { ComponentKind, Node } from "../../node";
import { Pose } from "../pose";
import { Collider } from "./colliders";

export interface Ray {
  origin: Vec3;
  direction: Vec3;
}

export interface Hit {
  /** The node of the collider. */
  node: Node;
  point: Vec3;
  distance: number;
}

const inverse = new Matrix4();
const local = new NativeRay();

/** Returns the active colliders of a node and its descendants. */
export function collidersIn<Kind extends Collider>(root: Node, kind: ComponentKind<Kind>): Kind[] {
  if (!root.active || !root.isValid) return [];
  const own = root.getComponent(kind);
  const below = root.children.flatMap((child) => collidersIn(child, kind));
  return own?.enabled ? [own, ...below] : below;
}

/**
 * Returns the first point where a ray hits a collider of `root` or its descendants. The ray is in world coordinates.
 */
export function raycast(root: Node, ray: { origin: Point3; direction: Point3 }): Hit | null {
  const [origin, direction] = [Vec3.from(ray.origin), Vec3.from(ray.direction)];
  let first: Hit | null = null;
  for (const collider of collidersIn(root, Collider)) {
    const { world } = Pose.of(collider.node);
    if (world.determinant() === 0) continue;
    local.origin.copy(origin);
    local.direction.copy(direction);
    const met = collider.meet(local.applyMatrix4(inverse.copy(world).invert()));
    if (!met) continue;
    const point = Vec3.from(met.applyMatrix4(world));
    const distance = point.distanceTo(origin);
    if (!first || distance < first.distance) first = { node: collider.node, point, distance };
  }
  return first;
}
