import { Vec2, Vec3 } from "../math";

/** Copies nested arrays, vectors and plain objects. All other values are passed to `leaf`, which returns the copy. */
export function deepCopy(value: unknown, leaf: (value: unknown) => unknown): unknown {
  if (Array.isArray(value)) return value.map((item) => deepCopy(item, leaf));
  if (value instanceof Vec2) return Vec2.from(value);
  if (value instanceof Vec3) return Vec3.from(value);
  if (!value || Object.getPrototypeOf(value) !== Object.prototype) return leaf(value);
  return Object.fromEntries(Object.entries(value).map(([key, item]) => [key, deepCopy(item, leaf)]));
}
