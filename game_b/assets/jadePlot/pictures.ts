/*
 * Draws the pictures for the opening of the jade market: the painted melon, the decorated hall,
 * the row of guests and the sign for a hit. `market` puts the hall together from small helpers,
 * listed from back to front, so a part that moves in the list may cover another one. The carpet,
 * the glow and the baskets are placed relative to `FLOOR` and follow it when it changes.
 */
import { box, fill, linear, type Markup, oval } from "#art/kit";
import type { Pictures } from "#art/recipe";
import { at, draw, flow, form, glow, icon, line } from "../art/kit";
import { crowd, hall, lantern, moonWindow, nameBoard, SEEN, scene, shelf } from "../art/scenery";
import { piece, thing } from "../art/ui/drawing";

/** Drops of paint: the position and length of each. */
const DRIPS = [
  [-66, 22],
  [-36, 8],
  [-4, 34],
  [26, 12],
  [58, 26],
];

/** A wax gourd that was painted like jade. The paint runs, and shows the rind with its white bloom. */
const gourd = () =>
  draw(
    form(flow("-88,4 -76,-34 -30,-48 30,-48 74,-32 88,6 70,42 20,52 -36,52 -76,36"), "#5d8f66", {
      inside: [
        fill(box(-99, -10, 198, 70), linear("#e4efdc@0@0 #e4efdc@1@.9")),
        line("M-76,14h0M-54,26h0M-50,42h0M-22,20h0M-20,38h0M12,18h0M16,40h0M42,24h0M46,38h0M74,16h0", "#f6faee", 7),
        fill("M-99,-60H99V-4Q50,8 0,-2Q-50,-10 -99,0Z", "#2fb987"),
        DRIPS.map(([x, length]) => line(`M${x},-12v${length}`, "#2fb987", 17)),
        line("M-62,-12Q-48,-32 -20,-34M0,-35H10", "#c9ffe2", 8),
      ],
    }),
    form("M72,-26Q84,-46 98,-44L101,-31Q92,-28 86,-10Z", "#8a6a3a", { w: 4 }),
  );

/** The y position at which the wall ends. */
const FLOOR = 880;

/** A red cloth that hangs in folds between nails. */
const garland = (nails: readonly number[], y: number) =>
  nails.slice(1).map((to, i) => {
    // `slice(1)` drops the first nail, so `i` is the index of the nail to the left of `to`. The
    // nails 40, 375 and 710 give two folds, and a single nail gives none.
    const from = nails[i];
    // A quadratic curve sags half as far as its control point. The upper edge therefore hangs 65
    // below `y` in the middle and the lower edge 105, which makes the cloth 20 high at the nails
    // and 40 between them. The gold line, at 89 in the middle, stays inside.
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

/**
 * The ribbons come first, so that the disc covers their upper ends.
 */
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

/**
 * The carpet widens from 250 at the wall to 630 at the foot of the scene, which makes the floor
 * look deep. The gold lines must slant with its edges.
 */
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

/**
 * `thing` has 0, 0 in its middle, but `piece` has it in the upper left corner. That is why the
 * crowd is moved down by 210, the full height of its picture, to stand on the lower edge.
 */
export default {
  "scene/melon": thing(210, 130, gourd),
  "scene/market": { ...scene(1, market), alone: true },
  "scene/guests": { ...piece(750, 210, () => at(0, 210, crowd())), density: 1.2, late: true },
  "scene/hit": thing(240, 240, () => icon("collision", 0, 0, 200, { ring: 6, turn: 10 })),
} satisfies Pictures;
