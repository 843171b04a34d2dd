import { type Point, type Point3, Vec2, Vec3 } from "#engine/math";

/** Accepts nothing, one number for both, two numbers, a point or a pair. */
export function vec2(x?: number | Point | readonly number[] | null, y?: number): Vec2 {
  if (typeof x === "number") return new Vec2(x, y ?? x);
  if (!x) return new Vec2(0, 0);
  return "x" in x ? Vec2.from(x) : new Vec2(x[0], x[1]);
}

/** From numbers, where a missing one equals `x`; or from a point, where a missing one is 0. */
export function vec3(x?: number | Partial<Point3> | null, y?: number, z?: number): Vec3 {
  if (typeof x === "number") return new Vec3(x, y ?? x, z ?? x);
  return new Vec3(x?.x ?? 0, x?.y ?? 0, x?.z ?? 0);
}
