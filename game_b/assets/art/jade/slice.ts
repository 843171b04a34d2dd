/*
 * Draws a cut stone from the outside in: grainy brown rind, jade, then highlights. The jade's
 * outline stays inside that of the rind, so a brown rim remains.
 */
import { fill } from "#art/kit";
import { draw, flow, form, glint } from "../kit";
import type { JadeColour } from "./colours";
import { gem } from "./gem";
import { grains, RINDS } from "./raw-stone";

/** A cut stone with jade inside, about 280 wide, centred at 0, 0. */
export function slice(colour: JadeColour, clear: number, seed = 5): string {
  const rind = flow("-138,20 -128,-70 -50,-118 52,-112 130,-58 140,30 84,104 -30,116 -110,84", true, 0.19);
  const pool = flow("-112,14 -104,-58 -42,-94 46,-88 106,-46 112,26 68,82 -26,92 -90,66", true, 0.19);
  const [brown, grain] = RINDS.river;
  const rough = fill(rind, brown, { filter: grains(grain, seed), opacity: 0.5 });
  // Glints need a clarity above 0.6, so jade at exactly 0.6 stays dull.
  return [
    draw(form(rind, brown, { w: 6, by: [-8, -10], inside: rough })),
    gem(pool, colour, clear, { seed, w: 5 }),
    clear > 0.6 ? glint(52, -56, 1.5) + glint(-64, 40, 0.9) : "",
  ].join("");
}
