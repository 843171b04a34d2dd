/*
 * Draws the sandy or grassy ground of a page, with a gently curved upper edge.
 */
import { dice, fill, linear } from "#art/kit";
import { line } from "../kit";
import { tuft } from "./greens";

/**
 * The path is left open, so it can be drawn as a line or closed into an area by its callers.
 */
const rise = (y: number) => `M0,${y}Q200,${y - 36} 420,${y - 20}T750,${y - 36}`;

/** The ground from y to the page's lower edge, 750 wide. */
export const sand = (y: number, foot: number) => fill(`${rise(y)}V${foot}H0Z`, linear("#fff0c6 #f0cd8c@.4 #d99c62"));

export function meadow(y: number, foot: number, tuftCount = 14): string {
  const roll = dice(3);
  const tufts = Array.from({ length: tuftCount }, () => [roll(20, 730), roll(y + 60, foot), roll(0.6, 1.1)]);
  // Sorting by y draws the nearer tufts over the farther ones.
  return [
    fill(`${rise(y)}V${foot}H0Z`, linear("#c9e07a #8fc957 #57a352")),
    line(rise(y), "#eef7a8", 6, { opacity: 0.8 }),
    ...tufts.sort(([, one], [, other]) => one - other).map(([x, at, scale]) => tuft(x, at, scale, "#79bb4c")),
  ].join("");
}
