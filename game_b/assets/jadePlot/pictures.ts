import { box, fill, linear, type Markup, oval } from "#art/kit";
import type { Pictures } from "#art/recipe";
import { at, draw, flow, form, glow, icon, line } from "../art/kit";
import { crowd, hall, lantern, moonWindow, nameBoard, SEEN, scene, shelf } from "../art/scenery";
import { piece, thing } from "../art/ui/drawing";

/** A melon painted like a raw stone. The paint runs. */
const melon = () =>
  draw(
    form(oval(0, 0, 74, 58), "#5fae6a", {
      inside: [
        line("M-70,0Q-40,-60 0,-62M-30,60Q-50,0 -10,-62M20,62Q30,0 14,-62M58,50Q74,0 40,-56", "#2f7a52", 13),
        line("M-40,10V44M-12,20V60M26,14V52", "#a8e0a0", 9),
      ],
    }),
    form("M-4,-56Q-10,-78 8,-84L14,-80Q4,-72 8,-56Z", "#8a6a3a", { w: 4 }),
  );

/** The y position at which the wall ends. */
const FLOOR = 880;

/** A red cloth that hangs in folds between nails. */
const garland = (nails: readonly number[], y: number) =>
  nails.slice(1).map((to, i) => {
    const from = nails[i];
    const middle = (from + to) / 2;
    return draw(
      form(
        `M${from},${y}Q${middle},${y + 130} ${to},${y}L${to},${y + 20}Q${middle},${y + 190} ${from},${y + 20}Z`,
        "#d8394b",
        {
          by: [-4, -8],
          inside: line(`M${from},${y + 14}Q${middle},${y + 164} ${to},${y + 14}`, "#ffcf5a", 6),
        },
      ),
    );
  });

const rosette = (x: number, y: number) =>
  at(x, y, [
    draw(form(flow("-14,0 -34,84 -14,74 0,92 14,74 34,84 14,0"), "#c8283e", { w: 4 })),
    draw(form(oval(0, 0, 36), "#ee5a5f", { inside: line(`${oval(0, 0, 24)}${oval(0, 0, 11)}`, "#b5263f", 5) })),
  ]);

/** A flower basket, as a present for an opening. */
const basket = (x: number, y: number, size: number) =>
  at(
    x,
    y,
    [
      draw(
        form("M-58,-70H58L38,20H-38Z", "#d9a05a", { inside: line("M-56,-46H56M-50,-20H50M-44,4H44", "#a9713a", 6) }),
      ),
      ["rose", "sunflower", "hibiscus", "cherry-blossom", "sunflower"].map((name, i) =>
        icon(name, -62 + i * 31, -104 - [0, 34, 54, 32, 0][i], 76, { ring: 3.5 }),
      ),
    ],
    0,
    size,
  );

const carpet = (): Markup => [
  fill(`M250,${FLOOR + 10}H500L690,${SEEN.foot}H60Z`, linear("#b5303f #8f2440")),
  line(`M268,${FLOOR + 10}L92,${SEEN.foot}M482,${FLOOR + 10}L658,${SEEN.foot}`, "#ffcf5a", 7),
];

/** The market on the day of its opening. */
const market = (): Markup => [
  hall(SEEN.foot, FLOOR, "#a84f58"),
  carpet(),
  moonWindow(375, 560, 190),
  shelf(44, 760, 150, ["amphora", "teapot"]),
  shelf(556, 760, 150, ["funeral-urn", "amphora"]),
  garland([40, 375, 710], 232),
  nameBoard(375, 214, 300),
  [-1, 1].map((side) => [lantern(375 + side * 262, 470, 108), rosette(375 + side * 335, 236)]),
  glow(375, FLOOR + 130, 420, "#ffe2a0", 110),
  fill(box(0, FLOOR, 750, 4), "#fff3c4"),
  basket(70, FLOOR + 90, 1.1),
  basket(684, FLOOR + 90, 1.1),
];

export default {
  "scene/melon": thing(170, 170, melon),
  "scene/market": { ...scene(1, market), alone: true },
  "scene/guests": { ...piece(750, 210, () => at(0, 210, crowd())), density: 1.2, late: true },
  "scene/hit": thing(240, 240, () => icon("collision", 0, 0, 200, { ring: 6, turn: 10 })),
} satisfies Pictures;
