// The pictures of a carving. On a stone, `base` is filled with the stone, then covered with its light and its outline.
import { smoothstep } from "#art/kit";
import type { Pixels } from "#art/recipe";
import { clamp } from "#engine/math";
import { dot, SHINING, TO_WINDOW, type Triple, unit } from "../solids/light";
import type { Carving } from "./carving";
import { flesh } from "./flesh";
import { type Model, modelOf } from "./model";

/** Returns red, green, blue and opacity of a cell, from 0 to 1. */
export type Layer = (model: Model, cell: number) => number[];

export function drawCarving(carving: Carving, layer: Layer, side: number): Pixels {
  const model = modelOf(carving, side);
  const data = new Uint8ClampedArray(side * side * 4);
  for (let i = 0; i < side * side; i++)
    data.set(
      layer(model, i).map((part) => 255 * part),
      i * 4,
    );
  return { width: side, height: side, data };
}

/** Slightly smaller than the carving, so that the outline covers its hard edge. */
export const base: Layer = ({ depth, cell }, i) => [1, 1, 1, clamp(depth[i] / cell - 0.35, 0, 1)];

export const light: Layer = (model, i) => {
  const { solid, height, around, side, cell } = model;
  if (!solid[i]) return [0, 0, 0, 0];
  const [across, down] = [1, side].map((step) => (height[i - step] - height[i + step]) / (2 * cell) || 0);
  const [x, y] = placeOf(model, i);
  const normal = unit([across, down, 1]);
  // 1 if the surface faces the viewer.
  const day = (Math.max(dot(normal, TO_WINDOW), 0) / TO_WINDOW[2]) * 0.72 + 0.28;
  const lit = day * clamp(1 + (height[i] - around[i]) * 0.07, 0.3, 1.12);
  const shinesThrough = Math.max(-0.1 - 1.05 * (normal[0] * TO_WINDOW[0] + normal[1] * TO_WINDOW[1]), 0) ** 1.5;
  const shine =
    Math.max(dot(normal, SHINING), 0) ** 60 * 0.75 + gleam(unit([across / 2 + x * 0.3, down / 2 + y * 0.3, 1]));
  const [red, green, blue, opacity] = stacked(
    [0.01, 0.09, 0.05, (1 - lit) * 0.9],
    [0.93, 1, 0.86, (lit - 1) * 0.55],
    [0.62, 1, 0.5, shinesThrough * 0.5],
    [1, 1, 0.95, shine],
  );
  return [red, green, blue, opacity * solid[i]];
};

export const outline: Layer = ({ solid, depth, cut, cell }, i) => {
  const rim = 0.55 * (1 - smoothstep(0.8, 3.4, depth[i])) + 0.45 * (1 - smoothstep(1.6 * cell, 3 * cell, depth[i]));
  return stacked([0.01, 0.13, 0.07, cut[i] * 0.55 * solid[i]], [0.03, 0.15, 0.08, rim * solid[i]]);
};

/** Opacity of a preview inside its rim: the jade and its cracks stay visible, but the carving's shape can be traced. */
const CLEAR = 0.06;

/** White glass with a clear middle, which the game tints. The rim is as wide on small carvings as on large ones. */
export const preview: Layer = ({ solid, depth, cell }, i) => {
  const line = 1 - smoothstep(10 * cell, 13 * cell, depth[i]);
  const fringe = 0.5 * (1 - smoothstep(0, 9, depth[i]));
  return [1, 1, 1, Math.max(CLEAR, fringe, line) * solid[i]];
};

/** A bright line on the rim of a preview, with a dark one outside it: visible on jade of any colour. */
export const brightLine: Layer = ({ solid, depth, cell }, i) => {
  const line = smoothstep(2.6 * cell, 3.6 * cell, depth[i]) * (1 - smoothstep(8.5 * cell, 10 * cell, depth[i]));
  const edge = 0.75 * (1 - smoothstep(2.6 * cell, 3.6 * cell, depth[i]));
  return stacked([0, 0.08, 0.03, edge * solid[i]], [1, 1, 1, line * solid[i]]);
};

/** The finished carving with its own jade colour. */
export const icon: Layer = (model, i) => {
  const [x, y] = placeOf(model, i);
  const jade = flesh(x * 0.55, y * 0.55).map((part) => Math.min(part * 1.05, 1) ** (1 / 2.2));
  const [red, green, blue, opacity] = outline(model, i);
  return stacked([...jade, model.solid[i]], light(model, i), [red, green, blue, opacity * 0.6]);
};

const placeOf = ({ side }: Model, i: number) => [i % side, Math.floor(i / side)].map((cells) => (cells / side) * 2 - 1);

const PANE = unit([0.24, -0.42, 0.88]);

/** The reflection of the paper window in polished jade: a soft curved streak in a wide shine. */
function gleam(normal: Triple): number {
  const mirrored = [2 * normal[2] * normal[0], 2 * normal[2] * normal[1], 2 * normal[2] * normal[2] - 1];
  const [x, y] = [mirrored[0] - PANE[0], mirrored[1] - PANE[1]];
  const [along, aside] = [0.9 * x + 0.43 * y, 0.9 * y - 0.43 * x];
  const streak = Math.exp(-((along / 0.17) ** 2) - ((aside - 0.7 * along * along) / 0.06) ** 2);
  return streak * 0.6 + Math.max(dot(mirrored, PANE), 0) ** 14 * 0.14;
}

/** Combines layers. The last one is on top. */
function stacked(...layers: number[][]): number[] {
  return layers.reduce(
    (below, above) => {
      const cover = clamp(above[3], 0, 1);
      const rest = below[3] * (1 - cover);
      return [
        ...[0, 1, 2].map((channel) => (above[channel] * cover + below[channel] * rest) / (cover + rest || 1)),
        cover + rest,
      ];
    },
    [0, 0, 0, 0],
  );
}
