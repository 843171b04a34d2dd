import { lerp } from "../../math";
import type { Box } from "../look";
import type { Frame } from "../textures/frame";

/** Triangles with y down. Meshes of the same structure share their list of indices. */
export interface Mesh {
  positions: number[];
  uvs: number[];
  indices: number[];
}

/** A position along one side of a sprite, with its texture coordinate. */
export interface Stop {
  at: number;
  uv: number;
}

/** The lines of a sprite's grid in ascending order. The picture is stretched evenly between two lines. */
export interface Grid {
  columns: Stop[];
  rows: Stop[];
}

/** With `trimmed`, the frame's transparent borders are outside the box. */
export function gridOf(frame: Frame, box: Box, trimmed: boolean): Grid {
  const { rect, texture, density, flipX, flipY } = frame;
  const { x, y, width, height } = trimmed ? { ...rect, x: 0, y: 0 } : frame.untrimmed;
  const [left, top, right, bottom] = frame.slices ?? [0, 0, 0, 0];
  // If the box is smaller than the borders, all four are reduced by the same factor, so that corners stay round.
  const border = Math.min(1, box.width / (left + right || 1e-9), box.height / (top + bottom || 1e-9));
  const side = (from: number, length: number, whole: number, head: number, tail: number): Stop[] => [
    { at: from, uv: 0 },
    ...(head > 0 ? [{ at: from + head * border, uv: head * density }] : []),
    ...(tail > 0 ? [{ at: from + length - tail * border, uv: whole - tail * density }] : []),
    { at: from + length, uv: whole },
  ];
  const inTexture = (stops: Stop[], offset: number, start: number, length: number, size: number) =>
    span(stops, "uv", offset, offset + length).map(({ at, uv }) => ({ at, uv: (start + uv - offset) / size }));
  const columns = inTexture(side(box.x, box.width, width, left, right), x, rect.x, rect.width, texture.width);
  const rows = inTexture(side(box.y, box.height, height, top, bottom), y, rect.y, rect.height, texture.height);
  return {
    columns: flipX ? mirrored(columns, box.x, box.width) : columns,
    rows: flipY ? mirrored(rows, box.y, box.height) : rows,
  };
}

/** Clips a list of stops to the range between two positions. */
export function cut(stops: Stop[], from: number, to: number): Stop[] {
  const [start, end] = [Math.max(from, stops[0].at), Math.min(to, stops.at(-1)!.at)];
  return start < end ? span(stops, "at", start, end) : [];
}

/** Cuts or extends the stops, so that the first and last have these values of `key`. */
function span(stops: Stop[], key: keyof Stop, start: number, end: number): Stop[] {
  if (start === stops[0][key] && end === stops.at(-1)![key]) return stops;
  const between = stops.slice(1, -1).filter((stop) => stop[key] > start && stop[key] < end);
  return [stopAt(stops, key, start), ...between, stopAt(stops, key, end)];
}

export function stopAt(stops: Stop[], key: keyof Stop, value: number): Stop {
  const next = stops.findIndex((stop, index) => index > 0 && (stop[key] >= value || index === stops.length - 1));
  const [before, after] = [stops[next - 1], stops[next]];
  const share = (value - before[key]) / (after[key] - before[key] || 1);
  return { at: lerp(before.at, after.at, share), uv: lerp(before.uv, after.uv, share) };
}

export function gridMesh({ columns, rows }: Grid): Mesh | null {
  if (columns.length < 2 || rows.length < 2) return null;
  const mesh: Mesh = { positions: [], uvs: [], indices: gridIndices(columns.length, rows.length) };
  for (const row of rows)
    for (const column of columns) {
      mesh.positions.push(column.at, row.at);
      mesh.uvs.push(column.uv, row.uv);
    }
  return mesh;
}

/** Covers the box with the whole texture. */
export function plainQuad({ x, y, width, height }: Box): Mesh {
  const [right, bottom] = [x + width, y + height];
  const positions = [x, y, right, y, x, bottom, right, bottom];
  return { positions, uvs: [0, 0, 1, 0, 0, 1, 1, 1], indices: gridIndices(2, 2) };
}

/** Greater than any screen. */
const FAR = 1e5;
const RING = [0, 2, 4, 6].flatMap((corner) => [
  corner,
  corner + 1,
  (corner + 2) % 8,
  corner + 1,
  (corner + 3) % 8,
  (corner + 2) % 8,
]);

/** Covers everything outside the box. */
export function quadsAround({ x, y, width, height }: Box): Mesh {
  const [right, bottom] = [x + width, y + height];
  const corners = [
    [x, y, -FAR, -FAR],
    [right, y, FAR, -FAR],
    [right, bottom, FAR, FAR],
    [x, bottom, -FAR, FAR],
  ];
  return { positions: corners.flat(), uvs: Array(16).fill(0), indices: RING };
}

function mirrored(stops: Stop[], from: number, length: number): Stop[] {
  return stops.map(({ at, uv }) => ({ at: 2 * from + length - at, uv })).reverse();
}

const indicesByGrid = new Map<number, number[]>();

function gridIndices(columns: number, rows: number): number[] {
  const known = indicesByGrid.get(columns * 8 + rows);
  if (known) return known;
  const indices: number[] = [];
  for (let row = 0; row < rows - 1; row++)
    for (let column = 0; column < columns - 1; column++) {
      const corner = row * columns + column;
      indices.push(corner, corner + 1, corner + columns, corner + 1, corner + columns + 1, corner + columns);
    }
  indicesByGrid.set(columns * 8 + rows, indices);
  return indices;
}
