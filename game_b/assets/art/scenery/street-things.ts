/*
 * Draws wooden street furniture and a clothes line from shared helpers for planks, outlines and
 * icons. Most pieces are lists in paint order, with shadows and dark strokes before what covers
 * them. Seeds are fixed or passed in, so a caller can vary a board or a crate while the signpost
 * keeps its look.
 */
import { box, fill } from "#art/kit";
import { at, cast, draw, form, INK, icon, line, shade } from "../kit";
import { quad, wood } from "../materials";

// All of them stand on 0, 0.

/** A board for a name, centred at 0, 0. */
export const board = (width: number, height: number, colour = "#c98a4b", seed = 4) => {
  const [x, y] = [width / 2, height / 2];
  // The corners are shifted by a few units so that the board looks uneven: 100 by 40 gives
  // -54,-15, then 50,-25, then 55,23 and -47,20.
  return wood(quad(-x - 4, 5 - y, x, -y - 5, x + 5, y + 3, 3 - x, y), 3, colour, { seed, lying: true, w: 5 });
};

/** A wooden arrow that points to the right, or to the left if `way` is -1. */
const arrow = (width: number, colour: string, way = 1) => {
  const [left, right] = [-width / 2, width / 2];
  const edge = `M${left},-23L${right - 16},-25L${right + 12},0L${right - 16},24L${left + 4},22Z`;
  const grain = line(`M${left},-8H${width}M${left},9H${width}`, shade(colour, 0.25), 2.6);
  // `way` is the horizontal scale, so -1 mirrors the finished arrow.
  return at(0, 0, draw(form(edge, colour, { by: [-3, -6], inside: grain })), 0, way, 1);
};

export const signpost = () => [
  cast("M-16,2L70,-8L78,2L-10,14Z"),
  wood(quad(-10, -210, 9, -212, 11, 2, -13, 2), 1, "#b9773f", { seed: 6 }),
  draw(form("M-30,4Q-24,-14 -10,-8Q0,-22 14,-8Q30,-12 32,6Z", "#6cbf55", { w: 4 })),
  at(4, -176, arrow(138, "#f2b53c"), -5),
  at(-4, -118, arrow(120, "#58aca4", -1), 4),
];

export const pole = () => [
  line("M0,0L6,-330", INK, 17),
  line("M0,0L6,-330", "#a8714c", 8),
  line("M-34,-296L48,-304", INK, 14),
  line("M-34,-296L48,-304", "#a8714c", 6),
  [-30, 6, 42].map((x) => fill(box(x - 5, -320, 11, 16, 4), "#dff3f5", { stroke: INK, strokeWidth: 3.4 })),
];

/** A clothes line between two points. */
export function washing(x0: number, y0: number, x1: number, y1: number, sag = 34): string {
  const clothes = [
    ["t-shirt", 58],
    ["socks", 42],
    ["briefs", 46],
    ["jeans", 62],
  ] as const;
  // A quadratic curve reaches only halfway to its control point, so `sag * 2` makes the middle
  // hang by `sag`.
  const cord = `M${x0},${y0}Q${(x0 + x1) / 2},${(y0 + y1) / 2 + sag * 2} ${x1},${y1}`;
  const hung = clothes.map(([name, size], i) => {
    // The shares are 0.18, 0.39, 0.6 and 0.81. A fifth garment would get 1.02, beyond the end of
    // the cord.
    const share = 0.18 + i * 0.21;
    // The same curve as the cord, solved for its height: with level ends and a sag of 34, the
    // first garment hangs about 20 below them.
    const y = y0 + (y1 - y0) * share + 4 * sag * share * (1 - share);
    return icon(name, x0 + (x1 - x0) * share, y + size * 0.42, size, { turn: i % 2 ? -5 : 6 });
  });
  // The explicit `join` matters, because adding the array to a string would put commas between the
  // icons.
  return line(cord, INK, 4) + hung.join("");
}

/**
 * `seed` varies only the front boards; the two upright planks keep their own seeds.
 */
export const crate = (seed = 5) => [
  cast("M-40,0H60L84,-8L70,8H-30Z"),
  wood(quad(-42, -54, 42, -56, 44, 0, -44, 2), 3, "#d99a58", { seed, lying: true, w: 4.5 }),
  wood(quad(-42, -54, -30, -54, -32, 1, -44, 2), 1, "#c5803f", { seed: 2 }),
  wood(quad(30, -56, 42, -56, 44, 0, 32, 1), 1, "#c5803f", { seed: 3 }),
];
