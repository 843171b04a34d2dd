import { type Point, type Rect, type Size, Vec2 } from "#engine/math";
import { TAU } from "./constants";
import { wrap } from "./numbers";

// Angles are in radians, from the x axis towards the y axis.

/** For the UI, where y points down. */
export const vec2Right = new Vec2(1, 0);
export const vec2Left = new Vec2(-1, 0);
export const vec2Up = new Vec2(0, -1);
export const vec2Down = new Vec2(0, 1);

export function vec2(x = 0, y = 0): Vec2 {
  return new Vec2(x, y);
}

export function angle2vec2(angle: number): Vec2 {
  return new Vec2(Math.cos(angle), Math.sin(angle));
}

export function vec2angle({ x, y }: Point): number {
  return Math.atan2(y, x);
}

export function vec2LikeEqual(a: Point, b: Point): boolean {
  return a.x === b.x && a.y === b.y;
}

export function lerpVec(from: Point, to: Point, share: number): Vec2 {
  return Vec2.from(from).lerp(to, share);
}

/** The sum of the distances along both axes (Manhattan distance). */
export function vecFlatDist(a: Point, b: Point): number {
  return Math.abs(a.x - b.x) + Math.abs(a.y - b.y);
}

export function distance(x1: number, y1: number, x2: number, y2: number): number {
  return Math.hypot(x1 - x2, y1 - y2);
}

export function distanceObject(a: Point, b: Point): number {
  return distance(a.x, a.y, b.x, b.y);
}

export function getAngle(x1: number, y1: number, x2: number, y2: number): number {
  return Math.atan2(y2 - y1, x2 - x1);
}

export function getAngleObject(from: Point, to: Point = new Vec2()): number {
  return getAngle(from.x, from.y, to.x, to.y);
}

/** Whether the circle is completely inside the sector, and doesn't touch the lines through its two edges. */
export function isCircleInFan(
  x: number,
  y: number,
  radius: number,
  fanX: number,
  fanY: number,
  fanRadius: number,
  start: number,
  end: number,
): boolean {
  const centre = new Vec2(x - fanX, y - fanY);
  const cuts = (edge: number) => Math.abs(angle2vec2(edge).cross(centre)) < radius;
  if (centre.length + radius > fanRadius || cuts(start) || cuts(end)) return false;
  return wrap(vec2angle(centre) - start, TAU) <= wrap(end - start, TAU);
}

/** Whether they cross. Segments that only touch at an end, or are parallel, don't. */
export function lineSegmentsIntersect(
  x1: number,
  y1: number,
  x2: number,
  y2: number,
  x3: number,
  y3: number,
  x4: number,
  y4: number,
): boolean {
  const [first, second, between] = [vec2(x2 - x1, y2 - y1), vec2(x4 - x3, y4 - y3), vec2(x3 - x1, y3 - y1)];
  const places = [second, first].map((other) => between.cross(other) / first.cross(second));
  return places.every((place) => place > 0 && place < 1);
}

/** Rectangles that only touch don't overlap. */
export function rectOverLap(a: Rect, b: Rect): boolean {
  return a.xMax > b.x && a.x < b.xMax && a.yMax > b.y && a.y < b.yMax;
}

export function rectContain(outer: Rect, inner: Rect): boolean {
  return inner.corners.every((corner) => outer.contains(corner));
}

/** `reach` is in multiples of the direction's length. */
export function raycastToBox(origin: Point, direction: Point, reach: number, box: Point & Size): boolean {
  const across = spanWithin(box.x - origin.x, box.width, direction.x);
  const up = spanWithin(box.y - origin.y, box.height, direction.y);
  return Math.max(0, across.entry, up.entry) <= Math.min(reach, across.exit, up.exit);
}

/** The range in which a ray from 0 is between two parallel edges. */
function spanWithin(edge: number, size: number, speed: number): { entry: number; exit: number } {
  if (speed === 0) return { entry: 0, exit: edge <= 0 && edge + size >= 0 ? Infinity : -Infinity };
  const times = [edge / speed, (edge + size) / speed];
  return { entry: Math.min(...times), exit: Math.max(...times) };
}
