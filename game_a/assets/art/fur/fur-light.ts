import { clamp, lerp } from "#engine/math";
import { softened } from "../grids";
import { dot, falling, TO_WINDOW, unit } from "../solids/light";
import { opacityOf, type Pelt, type Square } from "./pelt";
import { heightsOf } from "./swell";

/** Lighting is calculated on a coarser grid, which isn't visible below the hairs. */
const PIXELS_TO_A_CELL = 4;
/**
 * The remaining light in deep shadow for red, green and blue. It is reddish, since fur looks wrong with grey shadows.
 */
const IN_SHADOW = [0.3, 0.17, 0.12];
/** The fraction of light that spreads between the hairs, for red, green and blue. */
const CREEP = [0.36, 0.2, 0.12];
const WARM_SIDE = [1.12, 0.95, 0.98];
const AMBIENT = [0.12, 0.065, 0.035];
/** Light from the window behind, visible at the edges. */
const FROM_BEHIND = [0.42, 0.26, 0.14];

/** Returns red, green, blue and the amount of light from behind for each pixel. */
export function lightOn({ forms, shade }: Pelt, { reach, side: pixels }: Square): (x: number, y: number) => number[] {
  const side = pixels / PIXELS_TO_A_CELL;
  const cellsToAUnit = side / (2 * reach);
  const heights = heightsOf(forms, { reach, side });
  const soft = softened(heights, side, 1);
  const around = softened(heights, side, Math.round(26 * cellsToAUnit));
  const dark = opacityOf(shade, { reach, side });

  const cells = Array.from(soft, (height, i) => {
    const normal = unit([...[1, side].map((step) => (soft[i - step] - soft[i + step]) / 2 || 0), 0.55]);
    const open = clamp(1 + ((height - around[i]) * 0.03) / cellsToAUnit, 0.55, 1.1);
    const edge = (1 - normal[2]) ** 2;
    const colour = CREEP.map((creep, channel) => {
      const sun = clamp((dot(normal, TO_WINDOW) + creep) / (1 + creep), 0, 1);
      const day = 0.55 * falling(channel, normal, sun * open, open) * lerp(WARM_SIDE[channel], 1, sun);
      return (day + AMBIENT[channel] + edge * FROM_BEHIND[channel]) * lerp(1, IN_SHADOW[channel], dark[i]);
    });
    return [...colour, edge * edge * clamp(0.2 + 1.2 * normal[0], 0, 1) * (1 - dark[i])];
  });

  return (x, y) => {
    const [column, row] = [x, y].map((place) => clamp(place / PIXELS_TO_A_CELL - 0.5, 0, side - 1.01));
    const i = Math.floor(row) * side + Math.floor(column);
    const along = (cell: number, channel: number) => lerp(cells[cell][channel], cells[cell + 1][channel], column % 1);
    return cells[i].map((_, channel) => lerp(along(i, channel), along(i + side, channel), row % 1));
  };
}
