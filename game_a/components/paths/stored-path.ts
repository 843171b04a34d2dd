import { type Point, type Point3, Vec3 } from "#engine/math";

/** A path node as it is stored in scenes and prefabs. The control points are relative to its position. */
export interface StoredPathNode {
  name: string;
  position: Point3;
  handleMode: string;
  prevControl?: Point3;
  nextControl?: Point3;
}

export interface StoredPath {
  /** Unix time of the last change in milliseconds; 0 if the path was never saved. */
  timestamp: number;
  nodes: readonly StoredPathNode[];
}

export const EMPTY_PATH: StoredPath = { timestamp: 0, nodes: [] };

/** A point of a cubic Bezier curve in two dimensions: z is 0. */
export function bezierPoint(t: number, p0: Point, p1: Point, p2: Point, p3: Point): Vec3 {
  const s = 1 - t;
  const weights = [s ** 3, 3 * s * s * t, 3 * s * t * t, t ** 3];
  const sum = (axis: "x" | "y") =>
    weights[0] * p0[axis] + weights[1] * p1[axis] + weights[2] * p2[axis] + weights[3] * p3[axis];
  return new Vec3(sum("x"), sum("y"));
}

/** Each segment covers the same range of the fraction. It is straight if one of its control points is missing. */
export function pointOn(nodes: readonly StoredPathNode[], fraction: number): Vec3 {
  const segments = nodes.length - 1;
  const place = Math.max(0, fraction * segments);
  const index = Math.floor(place);
  if (!(index < segments)) return new Vec3().plus(nodes[segments].position);
  const [from, to] = [nodes[index], nodes[index + 1]];
  const [start, end] = [new Vec3().plus(from.position), new Vec3().plus(to.position)];
  if (!from.nextControl || !to.prevControl) return start.lerp(end, place - index);
  return bezierPoint(place - index, start, start.plus(from.nextControl), end.plus(to.prevControl), end);
}

/** Approximates the length by `samples` straight lines per segment. */
export function lengthOf(nodes: readonly StoredPathNode[], samples: number): number {
  const segments = nodes.length - 1;
  let length = 0;
  for (let segment = 0; segment < segments; segment++) {
    let last = new Vec3().plus(nodes[segment].position);
    for (let sample = 1; sample <= samples; sample++) {
      const next = pointOn(nodes, (segment + sample / samples) / segments);
      length += last.distanceTo(next);
      last = next;
    }
  }
  return length;
}
