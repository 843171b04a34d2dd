import { fill, moved, rasterise, scaled, stroke, svg } from "#art/kit";
import { clamp } from "#engine/math";
import { depthIn, softened } from "../grids";
import type { Carving } from "./carving";

/** A carving as square grids. Lengths are in units of its drawing. */
export interface Model {
  side: number;
  /** The size of a cell. */
  cell: number;
  /** How much of each cell is covered by jade, from 0 to 1. */
  solid: Float32Array;
  height: Float32Array;
  /** The average height of the surroundings. Places below it are hollows. */
  around: Float32Array;
  /** Distance from the outline, inside it. */
  depth: Float32Array;
  /** 1 in a deep cut. */
  cut: Float32Array;
}

export function modelOf({ forms, cuts = [], hole = "", drill = "" }: Carving, side: number): Model {
  const cell = 200 / side;
  const soften = (grid: Float32Array, radius: number) => softened(grid, side, Math.max(1, Math.round(radius / cell)));
  const [inHole, inDrill] = [coverOf(hole, side), coverOf(drill, side)];
  const solid = new Float32Array(side * side);
  const swollen = new Float32Array(side * side);

  for (const [outline, high, rounding, level = 0] of forms) {
    const cover = coverOf(outline, side).map((covered, i) => covered * (1 - inHole[i]));
    const dome = depthIn(cover, side).map(
      (deep) => high * Math.sqrt(1 - (1 - Math.min((deep * cell) / rounding, 1)) ** 2),
    );
    soften(dome, rounding * 0.05).forEach((rise, i) => {
      solid[i] = Math.max(solid[i], cover[i] * (1 - inDrill[i]));
      swollen[i] += Math.max(level + rise - swollen[i], 0) * cover[i];
    });
  }

  const height = soften(swollen, 0.7);
  const cut = new Float32Array(side * side);
  for (const [line, width, deep] of cuts) {
    soften(coverOf(line, side, width), width * 0.22).forEach((covered, i) => {
      height[i] -= covered * deep;
      cut[i] = Math.max(cut[i], covered * clamp(deep / 3, 0, 1));
    });
  }
  const depth = depthIn(solid, side).map((deep) => deep * cell);
  return { side, cell, solid, height, around: soften(height, 5), depth, cut };
}

/**
 * The area inside the outlines, or within a stroke of width `pen`. Loops are drawn separately, so overlaps stay filled.
 */
function coverOf(outlines: string, side: number, pen?: number): Float32Array {
  const loops = outlines.split(/(?=M)/).map((loop) => (pen ? stroke(loop, "#fff", pen) : fill(loop, "#fff")));
  const { data } = rasterise(svg(side, side, moved(side / 2, side / 2, scaled(side / 200, loops))));
  return Float32Array.from({ length: side * side }, (_, i) => data[i * 4 + 3] / 255);
}
