import { box, fill, type Markup, oval } from "#art/kit";
import { draw, form, INK, line } from "../kit";
import { stem } from "./plants";

/** A red cord from which something hangs. The upper end of the thing is at y. */
export const hung = (y: number, colour = "#e8413c") => stem(`M0,${y}V-46`, colour, 4);

export const tassel = (x: number, y: number, colour = "#e8413c", length = 24) => [
  draw(
    form(`M${x - 8},${y}H${x + 8}L${x + 11},${y + length}H${x - 11}Z`, colour, {
      w: 3.6,
      by: [-3, -2],
      inside: line(`M${x - 3},${y + 8}V${y + length}M${x + 4},${y + 8}V${y + length}`, "#8f2030", 2.4),
    }),
  ),
  fill(oval(x, y, 5), "#ffd54a", { stroke: INK, strokeWidth: 3 }),
];

/** A tea tin, 76 high, with a picture on its front. */
export const teaTin = (colour: string, picture: Markup) => [
  draw(
    form(box(-30, -18, 60, 60, 7), colour, { w: 4.4, inside: fill(oval(0, 14, 21, 21), "#fff6df") }),
    form(box(-33, -38, 66, 20, 6), colour, { w: 4.4, by: [-4, -4] }),
  ),
  picture,
];

/** A fortune stick of wood or jade. */
export const lot = (colour: string, words: Markup, x = 0) => [
  draw(form(`M${x - 16},-38Q${x},-52 ${x + 16},-38V44H${x - 16}Z`, colour, { w: 4.4, by: [-4, -4] })),
  line(`M${x - 9},-34H${x + 9}`, "#e8413c", 4),
  words,
];

/** A corked bottle of clear glass with contents. */
export const wishBottle = (content: Markup) => [
  draw(
    form("M-11,-28H11V-18C32,-10 34,4 34,14C34,34 22,43 0,43C-22,43 -34,34 -34,14C-34,4 -32,-10 -11,-18Z", "#d5f0f8", {
      w: 4.4,
      sh: 0.12,
    }),
  ),
  content,
  line("M-24,2Q-26,22 -16,32", "#ffffff", 4.4, { opacity: 0.9 }),
  draw(form(box(-11, -44, 22, 18, 4), "#c98a4b", { w: 4, by: [-2, -2] })),
];
