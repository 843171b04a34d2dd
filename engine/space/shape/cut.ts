import { type BufferGeometry, ShapeUtils, Vector2 } from "three";
import { Vec3 } from "../../math";
import { linear, type Tone, type Triple, vec } from "../triple";
import { fuse, geometryOf } from "./geometry";

export interface Plane {
  normal: Triple;
  through?: Triple;
}

/** One triangle's share of the wound's rim. */
type Edge = [from: Vec3, to: Vec3];

export function cut(geometry: BufferGeometry, plane: Plane, cap?: Tone): BufferGeometry {
  const normal = vec(plane.normal).normalized();
  const { kept, rim } = clip(geometry, normal, normal.dot(vec(plane.through ?? 0)));
  if (cap === undefined) return kept;
  return fuse([kept, ...chain(rim).map((loop) => lid(loop, normal, cap))]);
}

function clip(geometry: BufferGeometry, normal: Vec3, level: number): { kept: BufferGeometry; rim: Edge[] } {
  const sources = Object.entries(geometry.attributes).map(([name, from]) => ({ name, from, to: [] as number[] }));
  const { position } = geometry.attributes;
  const pointAt = (corner: number) => new Vec3(position.getX(corner), position.getY(corner), position.getZ(corner));
  // A hair aside, so that a plane through a seam meets no corner exactly.
  const heights = Array.from({ length: position.count }, (_, corner) => normal.dot(pointAt(corner)) - level - 1e-5);
  const copies = new Map<number, number>();
  let count = 0;

  const add = (inside: number, outside: number, share: number) => {
    for (const { from, to } of sources)
      for (let part = 0; part < from.itemSize; part++)
        to.push(from.getComponent(inside, part) * (1 - share) + from.getComponent(outside, part) * share);
    return count++;
  };
  const keep = (corner: number) => copies.get(corner) ?? copies.set(corner, add(corner, corner, 0)).get(corner)!;

  const [old, indices, rim] = [geometry.index!.array, [] as number[], [] as Edge[]];
  for (let first = 0; first < old.length; first += 3) {
    const polygon: number[] = [];
    const edge: Vec3[] = [];
    for (let side = 0; side < 3; side++) {
      const [from, to] = [old[first + side], old[first + ((side + 1) % 3)]];
      const leaves = heights[from] > 0;
      if (leaves) polygon.push(keep(from));
      if (leaves === heights[to] > 0) continue;
      const [inside, outside] = leaves ? [from, to] : [to, from];
      const share = heights[inside] / (heights[inside] - heights[outside]);
      polygon.push(add(inside, outside, share));
      edge[leaves ? 1 : 0] = pointAt(inside).lerp(pointAt(outside), share);
    }
    for (let next = 2; next < polygon.length; next++) indices.push(polygon[0], polygon[next - 1], polygon[next]);
    if (edge.length > 0) rim.push(edge as Edge);
  }
  const attributes = sources.map(({ name, from, to }) => [name, [from.itemSize, to]]);
  return { kept: geometryOf(Object.fromEntries(attributes), indices), rim };
}

const keyOf = ({ x, y, z }: Vec3) => `${Math.round(x * 1e6)} ${Math.round(y * 1e6)} ${Math.round(z * 1e6)}`;

/** Joins the edges into rings. An open shell leaves loose lines, which are joined at their nearest ends. */
function chain(rim: Edge[]): Vec3[][] {
  const edges = rim.filter(([from, to]) => keyOf(from) !== keyOf(to));
  const unused = new Map(edges.map((edge) => [keyOf(edge[0]), edge]));
  const follow = (start: Vec3) => {
    const line = [start];
    for (let edge = unused.get(keyOf(start)); edge; edge = unused.get(keyOf(edge[1]))) {
      unused.delete(keyOf(edge[0]));
      line.push(edge[1]);
    }
    return line;
  };
  const ends = new Set(edges.map(([, to]) => keyOf(to)));
  const loose = edges.filter(([from]) => !ends.has(keyOf(from))).map(([from]) => follow(from));
  const rings = edges.map(([from]) => follow(from).slice(1));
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
  const flat = ring.map((point) => new Vector2(point.dot(across), point.dot(up)));
  const indices = ShapeUtils.triangulateShape([...flat], []).flatMap((corners) =>
    ShapeUtils.isClockWise(corners.map((corner) => flat[corner])) ? corners.toReversed() : corners,
  );
  return geometryOf(
    {
      position: [3, ring.flatMap(({ x, y, z }) => [x, y, z])],
      normal: [3, ring.flatMap(() => [out.x, out.y, out.z])],
      color: [3, ring.flatMap(() => linear(tone))],
    },
    indices,
  );
}
