import { clamp, Vec3 } from "#engine/math";
import { clampMagnitude } from "./directions";

// Results are written into `out`, which may be one of the arguments.

/** `share` is clamped to 0..1. */
export function bezier(p0: Vec3, p1: Vec3, p2: Vec3, share: number, out = new Vec3()): Vec3 {
  bezierWithDir(p0, p1, p2, clamp(share, 0, 1), out);
  return out;
}

/** `share` is clamped to 0..1. */
export function bezier3(p0: Vec3, p1: Vec3, p2: Vec3, p3: Vec3, share: number, out?: Vec3): Vec3 {
  const t = clamp(share, 0, 1);
  return bezier(p0.lerp(p1, t), p1.lerp(p2, t), p2.lerp(p3, t), t, out);
}

/** `share` isn't clamped: the curve continues beyond its ends. */
export function bezierDir(p0: Vec3, p1: Vec3, p2: Vec3, share: number, out = new Vec3()): Vec3 {
  bezierWithDir(p0, p1, p2, share, new Vec3(), out);
  return out;
}

/** `share` isn't clamped: the curve continues beyond its ends. */
export function bezierWithDir(p0: Vec3, p1: Vec3, p2: Vec3, share: number, point: Vec3, direction?: Vec3): void {
  const [a, b] = [p0.lerp(p1, share), p1.lerp(p2, share)];
  if (direction) Object.assign(direction, b.minus(a).normalized());
  Object.assign(point, a.lerp(b, share));
}

/** One step of a critically damped spring, which never overshoots. Updates `velocity` for the next step. */
export function smoothDamp(
  current: Vec3,
  target: Vec3,
  velocity: Vec3,
  smoothSeconds: number,
  topSpeed: number,
  dt: number,
  out = new Vec3(),
): Vec3 {
  const seconds = Math.max(smoothSeconds, 1e-4);
  const stiffness = 2 / seconds;
  const x = stiffness * dt;
  const decay = 1 / (1 + x + 0.48 * x ** 2 + 0.235 * x ** 3);
  const stretch = clampMagnitude(current.minus(target), topSpeed * seconds);
  const push = velocity.plus(stretch.times(stiffness)).times(dt);
  const next = current.minus(stretch).plus(stretch.plus(push).times(decay));
  const overshoots = target.minus(current).dot(next.minus(target)) > 0;
  Object.assign(velocity, overshoots ? new Vec3() : velocity.minus(push.times(stiffness)).times(decay));
  return Object.assign(out, overshoots ? target : next);
}

/** Whether the position has reached or passed the target, on the way from the start. */
export function isArrival(start: Vec3, target: Vec3, position: Vec3): boolean {
  return target.minus(start).dot(target.minus(position)) <= 0;
}
