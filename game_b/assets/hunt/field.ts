/*
 * Draws the hunting ground and, separately, the highlight of one road. The field is painted from
 * back to front: distance, meadow, hedge, roads, tufts of grass and a glow. The roads come from a
 * reversed copy, because reversing in place would turn round the shared list, which starts with
 * the nearest road.
 */
import { fill, linear, type Markup } from "#art/kit";
import { draw, form, glow, line } from "../art/kit";
import { distance, puff, SEEN, tuft } from "../art/scenery";
import { HILL, ROADS } from "./places";

/** The shape of a road, which is highlighted in its colour. The feet of runners are 55 below its upper edge. */
export function lane(): Markup {
  const top = "M0,21Q190,9 380,19T750,17";
  return [
    fill(`${top}V87Q560,99 380,89T0,91Z`, "#ffffff", { opacity: 0.5 }),
    line(top, "#ffffff", 9),
    line("M0,91Q190,79 380,89T750,87", "#ffffff", 9),
  ];
}

function road(feet: number): Markup {
  // Feet at 1006 give y = 994, so the left end of the road reaches from 972 to 1042 and the feet
  // stand near its middle.
  const y = feet - 12;
  const top = `M0,${y - 22}Q190,${y - 34} 380,${y - 24}T750,${y - 26}`;
  const edge = `${top}V${y + 44}Q560,${y + 56} 380,${y + 46}T0,${y + 48}Z`;
  return [
    fill(edge, "#9a6a3e", { opacity: 0.35, transform: "translate(0 8)" }),
    fill(edge, linear("#ffeebf #f0c98a")),
    line(top, "#fff8dc", 5),
  ];
}

const bush = (i: number) =>
  draw(
    form(
      puff(20 + i * 92, HILL - 20 + (i % 3) * 8, 62, 54 + (i % 2) * 12, 9, i + 2, 0.28),
      i % 2 ? "#5fb356" : "#4fa65a",
      { w: 4 },
    ),
  );

/** Three roads in front of a hedge. */
export const field = (): Markup => [
  distance(HILL),
  fill(`M0,${HILL - 4}H750V${SEEN.foot}H0Z`, linear("#c9e07a #8fc957 #57a352")),
  Array.from({ length: 9 }, (_, i) => bush(i)),
  [...ROADS].reverse().map(road),
  [
    [240, ROADS[2] + 92, 0.8],
    [600, ROADS[2] + 84, 0.7],
    [90, ROADS[1] + 90, 0.9],
    [480, ROADS[1] + 96, 0.8],
    [60, ROADS[0] + 110, 1.2],
    [664, ROADS[0] + 90, 1.3],
    [150, ROADS[0] + 260, 1.5],
    [610, ROADS[0] + 240, 1.6],
    [40, ROADS[0] + 400, 1.6],
  ].map(([x, y, scale]) => tuft(x, y, scale, "#79bb4c")),
  glow(90, 200, 400, "#fffdf0"),
];
