// Signed distance functions of shapes around 0, 0, 0. They return negative values inside.
import { clamp, lerp } from "#engine/math";
import type { Triple } from "./light";

/** Much faster than `Math.hypot`. */
export const length = (x: number, y: number, z = 0) => Math.sqrt(x * x + y * y + z * z);

export const ball = (x: number, y: number, z: number, radius: number) => length(x, y, z) - radius;

/** A ring that faces the viewer. */
export const hoop = (x: number, y: number, z: number, radius: number, thick: number) =>
  length(length(x, y) - radius, z) - thick;

/** A box with rounded edges. `half` is half its size along each axis. */
export function block(x: number, y: number, z: number, half: Triple, round: number): number {
  const across = Math.abs(x) - half[0] + round;
  const down = Math.abs(y) - half[1] + round;
  const deep = Math.abs(z) - half[2] + round;
  const outside = length(Math.max(across, 0), Math.max(down, 0), Math.max(deep, 0));
  return outside + Math.min(Math.max(across, down, deep), 0) - round;
}

/** A flat cylinder that faces the viewer. */
export function disc(x: number, y: number, z: number, radius: number, halfThick: number, round: number): number {
  const out = length(x, y) - radius + round;
  const deep = Math.abs(z) - halfThick + round;
  return length(Math.max(out, 0), Math.max(deep, 0)) + Math.min(Math.max(out, deep), 0) - round;
}

/** A tube with rounded ends. Both ends are given as x, y, z and radius. */
export function rod(x: number, y: number, z: number, from: readonly number[], to: readonly number[]): number {
  const [wayX, wayY, wayZ] = [to[0] - from[0], to[1] - from[1], to[2] - from[2]];
  const [offX, offY, offZ] = [x - from[0], y - from[1], z - from[2]];
  const share = clamp((offX * wayX + offY * wayY + offZ * wayZ) / (wayX * wayX + wayY * wayY + wayZ * wayZ), 0, 1);
  return length(offX - wayX * share, offY - wayY * share, offZ - wayZ * share) - lerp(from[3], to[3], share);
}

/** Rotates a point into the coordinate system of a rotated shape. */
export function turn(x: number, y: number, radians: number): [number, number] {
  const [cos, sin] = [Math.cos(radians), Math.sin(radians)];
  return [x * cos + y * sin, y * cos - x * sin];
}
