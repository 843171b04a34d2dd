import type { Triple } from "#engine/space";
import { len, type Solid } from "./solid";

const { abs, ceil, max, min } = Math;

/** A triangle mesh. */
export interface Surface {
  points: Triple[];
  indices: number[];
}

/** Blocks of this many cells per side are skipped after one test if they are far from the surface. */
const BLOCK = 8;

/** The corners of a cell are numbered by three bits, for x, y and z. */
const EDGES = [0, 1, 2, 3, 4, 5, 6, 7].flatMap((from) =>
  [1, 2, 4].filter((bit) => !(from & bit)).map((bit) => [from, from | bit]),
);

/**
 * Converts a solid to a mesh (surface nets), inside a box of this half size: one vertex for each cell on the surface.
 */
export function carve(solid: Solid, half: Triple, cell: number): Surface {
  const counts = half.map((size) => ceil((2 * size) / cell / BLOCK) * BLOCK + 1);
  const place = (steps: number, axis: number) => (steps - (counts[axis] - 1) / 2) * cell;
  const distances = sample(solid, counts, place, cell);
  const [x, y, z] = [1, counts[0], counts[0] * counts[1]];
  const toPoints = [0, x, y, x + y, z, z + x, z + y, z + x + y];
  const pointIn = new Int32Array(distances.length).fill(-1);
  const surface: Surface = { points: [], indices: [] };

  // Wherever an edge of the grid crosses the surface, the vertices of its four cells are connected.
  const join = (at: number, along: number, u: number, v: number) => {
    const isInside = distances[at] < 0;
    if (isInside === distances[at + along] < 0) return;
    const [a, b, c, d] = [at, at - u, at - u - v, at - v].map((each) => pointIn[each] ?? -1);
    if (min(a, b, c, d) >= 0) surface.indices.push(...(isInside ? [a, b, c, a, c, d] : [a, c, b, a, d, c]));
  };

  eachOf(
    counts.map((count) => count - 1),
    (i, j, k) => {
      const at = i * x + j * y + k * z;
      if (abs(distances[at]) > 6 * cell) return;
      const share = crossing(toPoints.map((step) => distances[at + step]));
      if (!share) return;
      pointIn[at] = surface.points.length;
      surface.points.push(
        settle(solid, [place(i + share[0], 0), place(j + share[1], 1), place(k + share[2], 2)], cell),
      );
      join(at, x, y, z);
      join(at, y, z, x);
      join(at, z, x, y);
    },
  );
  return surface;
}

/** The normalised gradient of the distance function, and its length. */
export function slope(solid: Solid, [x, y, z]: Triple, step: number): { way: Triple; steepness: number } {
  const a = solid(x + step, y, z) - solid(x - step, y, z);
  const b = solid(x, y + step, z) - solid(x, y - step, z);
  const c = solid(x, y, z + step) - solid(x, y, z - step);
  const length = len(a, b, c) || 1;
  return { way: [a / length, b / length, c / length], steepness: length / (2 * step) };
}

function eachOf([columns, rows, layers]: number[], visit: (i: number, j: number, k: number) => void): void {
  for (let k = 0; k < layers; k++) for (let j = 0; j < rows; j++) for (let i = 0; i < columns; i++) visit(i, j, k);
}

function sample(solid: Solid, counts: number[], place: (steps: number, axis: number) => number, cell: number) {
  const distances = new Float32Array(counts[0] * counts[1] * counts[2]);
  const ask = (i: number, j: number, k: number) => solid(place(i, 0), place(j, 1), place(k, 2));
  eachOf(
    counts.map((count) => ceil(count / BLOCK)),
    (...block) => {
      const [a, b, c] = block.map((index) => index * BLOCK);
      const fromMiddle = ask(a + BLOCK / 2, b + BLOCK / 2, c + BLOCK / 2);
      const isNear = abs(fromMiddle) < 12 * cell;
      eachOf(
        [a, b, c].map((first, axis) => min(BLOCK, counts[axis] - first)),
        (i, j, k) => {
          distances[a + i + counts[0] * (b + j + counts[1] * (c + k))] = isNear ? ask(a + i, b + j, c + k) : fromMiddle;
        },
      );
    },
  );
  return distances;
}

/** The mean of the points where the surface crosses the cell's edges, from 0 to 1; null if it doesn't cross any. */
function crossing(distances: number[]): number[] | null {
  const crossed = EDGES.filter(([from, to]) => distances[from] < 0 !== distances[to] < 0);
  if (crossed.length === 0) return null;
  const along = (bit: number, [from, to]: number[]) =>
    from & bit ? 1 : to & bit ? distances[from] / (distances[from] - distances[to]) : 0;
  return [1, 2, 4].map((bit) => crossed.reduce((sum, edge) => sum + along(bit, edge), 0) / crossed.length);
}

/** Moves a vertex onto the exact surface. */
function settle(solid: Solid, point: Triple, cell: number, pulls = 2): Triple {
  if (pulls === 0) return point;
  const { way, steepness } = slope(solid, point, cell / 2);
  const off = 0.9 * max(-cell, min(cell, solid(...point) / max(steepness, 0.3)));
  return settle(solid, [point[0] - way[0] * off, point[1] - way[1] * off, point[2] - way[2] * off], cell, pulls - 1);
}
