import { type BufferGeometry, ShapeUtils, Vector2 } from "three";
import { lerp, Vec3 } from "../../math";
import { linear, type Tone, type Triple, vec } from "../triple";
import { type Attributes, fuse, geometryOf } from "./geometry";

export interface Plane {
  normal: Triple;
  through?: Triple;
}

/** The line in which the plane cuts a triangle. */
type Edge = [from: Vec3, to: Vec3];

/** A new corner between two old ones. `share` is 0 at the first and 1 at the second. */
type Blend = [from: number, to: number, share: number];

export function cut(geometry: BufferGeometry, plane: Plane, cap?: Tone): BufferGeometry {
  const normal = vec(plane.normal).normalized();
  const { kept, rim } = clip(geometry, normal, normal.dot(vec(plane.through ?? 0)));
  if (cap === undefined) return kept;
  return fuse([kept, ...chain(rim).map((loop) => lid(loop, normal, cap))]);
}

function clip(geometry: BufferGeometry, normal: Vec3, level: number): { kept: BufferGeometry; rim: Edge[] } {
  const { array: positions, count } = geometry.attributes.position;
  const pointAt = (corner: number) => new Vec3(...positions.subarray(corner * 3, corner * 3 + 3));
  const heights = new Float64Array(count);
  const corners: Blend[] = [];
  const copies = new Int32Array(count);
  for (let corner = 0, at = 0; corner < count; corner++, at += 3) {
    const height = normal.x * positions[at] + normal.y * positions[at + 1] + normal.z * positions[at + 2];
    // The plane is shifted slightly, so that it goes exactly through no corner.
    heights[corner] = height - level - 1e-5;
    if (heights[corner] > 0) copies[corner] = corners.push([corner, corner, 0]) - 1;
  }

  const [old, indices, rim] = [geometry.index!.array, [] as number[], [] as Edge[]];
  const split = (first: number) => {
    const polygon: number[] = [];
    const edge: Vec3[] = [];
    for (let side = 0; side < 3; side++) {
      const [from, to] = [old[first + side], old[first + ((side + 1) % 3)]];
      const leaves = heights[from] > 0;
      if (leaves) polygon.push(copies[from]);
      if (leaves === heights[to] > 0) continue;
      const [inside, outside] = leaves ? [from, to] : [to, from];
      const share = heights[inside] / (heights[inside] - heights[outside]);
      polygon.push(corners.push([inside, outside, share]) - 1);
      edge[leaves ? 1 : 0] = pointAt(inside).lerp(pointAt(outside), share);
    }
    for (let next = 2; next < polygon.length; next++) indices.push(polygon[0], polygon[next - 1], polygon[next]);
    rim.push(edge as Edge);
  };
  const isIn = (at: number) => (heights[old[at]] > 0 ? 1 : 0);
  for (let first = 0; first < old.length; first += 3) {
    const inside = isIn(first) + isIn(first + 1) + isIn(first + 2);
    if (inside === 3) indices.push(copies[old[first]], copies[old[first + 1]], copies[old[first + 2]]);
    else if (inside > 0) split(first);
  }
  return { kept: geometryOf(blend(geometry, corners), indices), rim };
}

function blend(geometry: BufferGeometry, corners: Blend[]): Attributes {
  const attributes: Attributes = {};
  for (const [name, { array, itemSize: size }] of Object.entries(geometry.attributes)) {
    const values = new Float32Array(corners.length * size);
    let at = 0;
    for (const [from, to, share] of corners)
      for (let part = 0; part < size; part++)
        values[at++] = lerp(array[from * size + part], array[to * size + part], share);
    attributes[name] = [size, values];
  }
  return attributes;
}

const keyOf = ({ x, y, z }: Vec3) => `${Math.round(x * 1e6)} ${Math.round(y * 1e6)} ${Math.round(z * 1e6)}`;

/**
 * Connects the lines to rings. If the shape isn't closed, some lines remain open. These are connected at their nearest
 * ends.
 */
function chain(rim: Edge[]): Vec3[][] {
  const keyed = rim.map(([from, to]) => ({ from, to, start: keyOf(from), end: keyOf(to) }));
  const edges = keyed.filter(({ start, end }) => start !== end);
  const unused = new Map(edges.map((edge) => [edge.start, edge]));
  const follow = ({ from, start }: (typeof edges)[number]) => {
    const line = [from];
    for (let edge = unused.get(start); edge; edge = unused.get(edge.end)) {
      unused.delete(edge.start);
      line.push(edge.to);
    }
    return line;
  };
  const ends = new Set(edges.map(({ end }) => end));
  const loose = edges.filter(({ start }) => !ends.has(start)).map(follow);
  const rings = edges.map((edge) => follow(edge).slice(1));
  return [...rings, ...join(loose)].filter((ring) => ring.length > 2);
}

function join(lines: Vec3[][]): Vec3[][] {
  const rings: Vec3[][] = [];
  for (let ring = lines.shift(); ring; ring = lines.shift()) {
    const gapTo = (line: Vec3[]) => ring.at(-1)!.distanceTo(line[0]);
    while (lines.sort((a, b) => gapTo(a) - gapTo(b)).length > 0 && gapTo(lines[0]) < gapTo(ring))
      ring.push(...lines.shift()!);
    rings.push(ring);
  }
  return rings;
}

function lid(ring: Vec3[], normal: Vec3, tone: Tone): BufferGeometry {
  const out = normal.times(-1);
  const across = out.cross(Math.abs(out.y) < 0.9 ? { x: 0, y: 1 } : { x: 1, y: 0 }).normalized();
  const up = out.cross(across);
  const light = linear(tone);
  const flat = ring.map((point) => new Vector2(point.dot(across), point.dot(up)));
  const indices = ShapeUtils.triangulateShape([...flat], []).flatMap((corners) =>
    ShapeUtils.isClockWise(corners.map((corner) => flat[corner])) ? corners.toReversed() : corners,
  );
  return geometryOf(
    {
      position: [3, ring.flatMap(({ x, y, z }) => [x, y, z])],
      normal: [3, ring.flatMap(() => [out.x, out.y, out.z])],
      color: [3, ring.flatMap(() => light)],
    },
    indices,
  );
}
