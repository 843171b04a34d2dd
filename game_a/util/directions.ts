import { clamp, lerp, Quat, toDegrees, Vec3 } from "#engine/math";
import type { Node } from "#engine/node";

// Angles are in degrees, right-handed. Results are written into `out`, which may be one of the arguments.

const X = new Vec3(1, 0, 0);
const Y = new Vec3(0, 1, 0);
const Z = new Vec3(0, 0, 1);
/** Tolerance for rounding errors of sine and cosine. */
const NEARLY = 1e-9;

/** 0 counts as positive. */
export function sign(value: number): 1 | -1 {
  return value >= 0 ? 1 : -1;
}

/** From 0 to 180; 0 if one vector has no length. */
export function angle(a: Vec3, b: Vec3): number {
  return a.length > 0 && b.length > 0 ? toDegrees(Math.atan2(a.cross(b).length, a.dot(b))) : 0;
}

/** Opposite vectors give 0. */
export function signedAngle(from: Vec3, to: Vec3, axis: Vec3): number {
  return angle(from, to) * Math.sign(axis.dot(from.cross(to)));
}

export function rotate(vector: Vec3, axis: Vec3, degrees: number, out = new Vec3()): Vec3 {
  return Object.assign(out, Quat.about(axis, degrees).rotate(vector));
}

export function rotateDirXZ(vector: Vec3, degrees: number, out?: Vec3): Vec3 {
  return rotate(vector, Y, degrees, out);
}

export function rotateDirXY(vector: Vec3, degrees: number, out?: Vec3): Vec3 {
  return rotate(vector, Z, degrees, out);
}

/** Returns `to` itself if both point in the same direction. */
export function rotateTo(from: Vec3, to: Vec3, degrees: number, out?: Vec3): Vec3 {
  if (angle(from, to) < NEARLY) return to;
  // For opposite vectors, any perpendicular axis will do.
  const axis = [to, Y, X].map((other) => from.cross(other)).find(({ length }) => length > 0)!;
  return rotate(from, axis, degrees, out);
}

/** Interpolates direction and length. For a `share` outside 0..1 it returns `from` or `to` itself. */
export function slerp(from: Vec3, to: Vec3, share: number, out = new Vec3()): Vec3 {
  if (share <= 0) return from;
  if (share >= 1) return to;
  const direction = rotateTo(from, to, angle(from, to) * share).normalized();
  return Object.assign(out, direction.times(lerp(from.length, to.length, share)));
}

/** The axis is in the space of the node's parent. */
export function rotateAround(node: Node, axis: Vec3, degrees: number): void {
  node.rotation = Quat.about(axis, degrees).times(node.rotation);
}

export function clampMagnitude(vector: Vec3, most: number, out = new Vec3()): Vec3 {
  return Object.assign(out, vector.times(clamp(most / vector.length || 0, 0, 1)));
}

/** The result has length 1. */
export function reflect(direction: Vec3, normal: Vec3, out = new Vec3()): Vec3 {
  const unit = normal.normalized();
  return Object.assign(out, direction.minus(unit.times(2 * direction.dot(unit))).normalized());
}

/** `up` is one of the three axes; components along it are ignored. Points on the borders belong to the sector. */
export function isInSector(
  centre: Vec3,
  point: Vec3,
  radius: number,
  halfAngle: number,
  forward: Vec3,
  up: Vec3,
): boolean {
  const way = point.minus(centre);
  const flat = way.minus(up.times(way.dot(up)));
  return flat.length <= radius + NEARLY && angle(forward, flat) <= halfAngle + NEARLY;
}
