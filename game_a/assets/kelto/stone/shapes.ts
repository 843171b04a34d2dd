// The three pictures of a base shape. They contain slopes instead of light, so that a stone can be rotated.
import type { Pixels } from "#art/recipe";
import { softened } from "../../art/grids";
import { across, signedByte, slopeBytes, square } from "./grid";
import { layered, noise } from "./noise";
import { type RockShape, rock } from "./rock";

/** Later shapes have a higher price, so they are larger. */
export const SHAPES: RockShape[] = [
  { seed: 31, fill: 0.88 },
  { seed: 10, fill: 0.92 },
  { seed: 23, fill: 0.96 },
  { seed: 5, fill: 1 },
];

const FINE = 1024;

const placeOf = (index: number) => [across(index % FINE, FINE), across(Math.floor(index / FINE), FINE)] as const;
/** The index in the fine grid of the middle of a pixel in a smaller picture. */
const cellOf = (column: number, row: number, side: number) => ((row + 0.5) * FINE + column + 0.5) * (FINE / side);

function heightsOf(shape: RockShape): Float32Array {
  const height = rock(shape);
  return new Float32Array(FINE * FINE).map((_, index) => height(...placeOf(index)));
}

function slopeAt(heights: Float32Array, index: number): [number, number] {
  const fall = (stride: number) => ((heights[index - stride] - heights[index + stride]) * FINE) / 4;
  return slopeBytes(fall(1), fall(FINE));
}

function isInside(heights: Float32Array, index: number, far: number): boolean {
  return [0, -far, far, -far * FINE, far * FINE].every((step) => heights[index + step] > 0);
}

/** White where the stone is. The rules use this picture. */
export function silhouette(shape: RockShape, side: number): Pixels {
  const height = rock(shape);
  return square(side, (column, row) => {
    const samples = [-0.25, 0.25].flatMap((x) =>
      [-0.25, 0.25].map((y) => height(across(column + x, side), across(row + y, side))),
    );
    return [255, 255, 255, (255 * samples.filter((sample) => sample > 0).length) / samples.length];
  });
}

/** The slope of the rough skin (red, green) and its brightness from hollows to ridges (blue). */
export function relief(shape: RockShape, side = 512): Pixels {
  const heights = heightsOf(shape);
  const [lumps, creases] = [noise(shape.seed + 7), noise(shape.seed + 99)];
  const tones = new Float32Array(heights.length);
  const rough = heights.map((z, index) => {
    if (z <= 0) return 0;
    const [x, y] = placeOf(index);
    const crease = 1 - Math.abs(layered(creases, x * 2.6, y * 2.6, z * 2.6 + 4, 4)) * 2.2;
    const vein = Math.max(0, crease - 0.94) * 2;
    const lump = layered(lumps, x * 3.1, y * 3.1, z * 3.1, 5) + 0.12 * (crease - 0.5) - 0.25 * vein;
    tones[index] = lump * 0.85 + 0.3 * layered(lumps, x * 1.4 + 5, y * 1.4, z, 2);
    return z + 0.075 * lump;
  });
  // Outside, the values of the edge are repeated, since texture filtering would otherwise mix in empty pixels.
  const nearestInside = (index: number) => {
    const [x, y] = placeOf(index);
    const cell = (value: number) => Math.round(((value + 1) * FINE) / 2 - 0.5);
    for (let share = 1; ; share -= 0.004) {
      const inner = cell(y * share) * FINE + cell(x * share);
      if (isInside(heights, inner, 3)) return inner;
    }
  };
  return square(side, (column, row) => {
    const index = nearestInside(cellOf(column, row, side));
    return [...slopeAt(rough, index), signedByte(tones[index] * 1.4)];
  });
}

/** The slope of the polished body below the skin (red, green), and the distance to the outline (blue). */
export function form(shape: RockShape, side = 256): Pixels {
  const heights = heightsOf(shape);
  const polished = softened(heights, FINE, 34);
  const outline = [...heights.keys()].filter((at) => heights[at] > 0 && !isInside(heights, at, 1)).map(placeOf);
  return square(side, (column, row) => {
    const index = cellOf(column, row, side);
    const [x, y] = placeOf(index);
    const nearest = outline.reduce((least, point) => Math.min(least, (point[0] - x) ** 2 + (point[1] - y) ** 2), 9);
    const depth = Math.sqrt(nearest) * (heights[index] > 0 ? 1 : -1);
    // Has the highest precision near the outline.
    return [...slopeAt(polished, index), signedByte(depth / (0.08 + Math.abs(depth)))];
  });
}
