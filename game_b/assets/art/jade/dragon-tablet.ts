/*
 * Composes a framed jade tablet with a dragon above, a phoenix below and a golden pearl between
 * them. The dragon's body is computed from a spine of points with widths, while the other outlines
 * are written by hand to match it. Pieces are listed from back to front, and gem gives each its
 * jade surface. The chosen colour reaches every jade piece, but the clarity affects just the outer
 * frame, since the figures and the ground use fixed values.
 */
import { fill, oval } from "#art/kit";
import { at, flow, INK, line, lit, shade } from "../kit";
import type { JadeColour } from "./colours";
import { cord, engraved, type Ornament } from "./engraving";
import { gem } from "./gem";

const GOLD: JadeColour = ["#fff3c0", "#f3b63f", "#a8701f"];

/** The points of a spine, each with the body's width. */
type Spine = readonly (readonly [x: number, y: number, width: number])[];

/** The outline of a body around its spine. */
function bodyOf(spine: Spine): string {
  // Puts one point on either side of each spine point, at right angles to the line between its
  // neighbours. The first point of DRAGON, 20, 8 with width 3, looks towards 46, -2 and gives
  // about 21.1, 10.8 and 18.9, 5.2. Width is thus half the thickness.
  const sides = spine.map(([x, y, width], i) => {
    // The ends have one neighbour, so the point itself takes the place of the other.
    const [from, to] = [spine[Math.max(0, i - 1)], spine[Math.min(spine.length - 1, i + 1)]];
    // Falls back to 1 when both neighbours coincide, which would otherwise divide zero by zero.
    const length = Math.hypot(to[0] - from[0], to[1] - from[1]) || 1;
    const across = [((from[1] - to[1]) / length) * width, ((to[0] - from[0]) / length) * width];
    return [
      [x + across[0], y + across[1]],
      [x - across[0], y - across[1]],
    ];
  });
  // Runs along one side and back along the other. Without the reversal the outline would cross
  // itself.
  return flow([...sides.map(([one]) => one), ...sides.map(([, other]) => other).reverse()], true, 0.17);
}

/**
 * Runs from the thin tail to the neck at -44, -46. The head, crest and scale lines in dragon are
 * placed by hand, so they must be moved along with these points.
 */
const DRAGON: Spine = [
  [20, 8, 3],
  [46, -2, 7],
  [54, -24, 10],
  [34, -38, 12],
  [8, -28, 13],
  [-18, -14, 13],
  [-42, -24, 12],
  [-44, -46, 11],
];

const dragon = (colour: JadeColour) => [
  gem("M26,-50L32,-64L40,-46ZM-6,-42L0,-56L8,-38ZM-34,-8L-32,6L-22,-4ZM22,-22L28,-8L34,-26Z", colour, 0.9, { w: 4 }),
  gem(bodyOf(DRAGON), colour, 1, { w: 5, seed: 7 }),
  line(
    "M44,-14l6,4M46,-26l8,0M34,-30l4,-8M18,-26l0,-9M4,-20l-4,-9M-10,-10l-4,-9M-24,-8l0,-9M-36,-16l6,-7",
    colour[2],
    3.4,
  ),
  at(-44, -62, [
    line("M6,-10C14,-26 24,-26 28,-32M-2,-12C2,-28 10,-32 12,-40", INK, 8),
    line("M6,-10C14,-26 24,-26 28,-32M-2,-12C2,-28 10,-32 12,-40", GOLD[1], 4),
    gem("M14,-12C22,-2 20,12 8,16L-12,18L-26,10L-14,6L-28,-2C-22,-14 -2,-20 14,-12Z", colour, 1, { w: 5 }),
    fill(oval(-4, -4, 4.4), "#fff6d8", { stroke: INK, strokeWidth: 2.4 }),
    line("M-24,-6C-34,-10 -32,-20 -26,-20", colour[0], 3),
  ]),
];

const phoenix = (colour: JadeColour) => [
  // Tail feathers that curve up on the right.
  gem("M4,54C34,66 56,46 52,14C66,40 62,78 18,78ZM0,62C26,86 52,80 62,58C60,92 26,104 -8,82Z", colour, 0.9, { w: 4.5 }),
  fill(oval(54, 30, 4.6), GOLD[1], { stroke: INK, strokeWidth: 2.4 }),
  fill(oval(56, 72, 4.6), GOLD[1], { stroke: INK, strokeWidth: 2.4 }),
  gem("M-50,28C-40,16 -28,24 -30,36C-20,30 4,34 14,52C20,70 0,88 -24,82C-44,76 -48,56 -44,42L-60,38Z", colour, 1, {
    w: 5,
    seed: 9,
  }),
  gem("M-22,48C-2,38 22,46 34,34C30,60 6,74 -14,68Z", [lit(colour[0], 0.2), colour[0], colour[1]], 0.9, { w: 4 }),
  line("M-8,56L16,48M-8,62L8,58", colour[2], 3),
  line("M-40,22C-42,10 -34,6 -32,0M-34,24C-32,14 -24,12 -22,8", GOLD[1], 4),
  fill(oval(-42, 33, 3.4), INK),
];

/** Dragon and phoenix with a golden pearl, in a frame of clouds. */
export const dragonAndPhoenix: Ornament = (colour, clear) => {
  const edge = flow(
    "0,-100 40,-92 66,-96 76,-70 72,-30 80,4 72,40 78,76 64,104 30,102 0,112 -30,102 -64,104 -78,76 -72,40 -80,4 -72,-30 -76,-70 -66,-96 -40,-92",
    true,
    0.17,
  );
  // Shifted one step darker than the frame, so that the figures stand out.
  const ground: JadeColour = [colour[1], shade(colour[1], 0.25), colour[2]];
  const tablet = [
    gem(edge, colour, clear),
    gem("M-50,-84H50Q64,-84 64,-68V80Q64,96 50,96H-50Q-64,96 -64,80V-68Q-64,-84 -50,-84Z", ground, 0.4, { w: 4 }),
    engraved("M-54,-4C-46,-14 -38,-6 -44,2M52,92C42,88 44,78 54,80M46,-74C54,-70 52,-60 44,-62", colour, 3.5),
    dragon(colour),
    phoenix(colour),
    gem(oval(-8, 14, 13), GOLD, 1, { w: 4.5 }),
  ];
  // The cord comes first, so the tablet covers its lower end.
  return cord(-98) + at(0, 2, tablet, 0, 1.12, 1.03);
};
