import { fill, oval } from "#art/kit";
import type { Pictures } from "#art/recipe";
import { draw, form, glow, icon, line } from "../art/kit";
import { piece, thing } from "../art/ui/drawing";

export default {
  /** Marks the place where an item is available. */
  place: thing(52, 52, () => [
    draw(form(oval(0, 0, 21), "#35a3d3", { w: 4, by: [-2, -4] })),
    fill("M0,14C-3,7 -11,2 -11,-4a11,11 0 1 1 22,0C11,2 3,7 0,14Z", "#ffffff"),
    fill(oval(0, -4, 4.5), "#2f8fc0"),
  ]),
  rise: thing(30, 30, () => draw(form("M0,-11L11,1H5V11H-5V1H-11Z", "#52c45c", { w: 3.4, by: [-1, -2] }))),
  /** Shown while there is no order. */
  away: piece(360, 250, () => [
    glow(180, 140, 130, "#fff6c8"),
    icon("luggage", 118, 150, 128, { turn: -5 }),
    icon("hourglass-not-done", 236, 132, 138),
    line("M40,226H320", "#c98a4b", 6, { opacity: 0.4 }),
  ]),
} satisfies Pictures;
