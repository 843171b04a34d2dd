/*
 * Draws the jade stall: its room and counters, the stones with the marks on them, the price chart
 * and the small signs of the bargaining. Most drawings are functions that the table at the end
 * combines with a size. Stones, marks and chart parts are generated or grouped first and then
 * spread into that table under their paths. Colours carry meaning across the pictures: red stands
 * for a rising price and green for a falling one.
 */
import { box, fill, linear, type Markup, oval, shadow, svg } from "#art/kit";
import type { PictureRecipe, Pictures } from "#art/recipe";
import { examining, MARKS, rawStone, STONES } from "../art/jade";
import { at, cast, draw, flow, form, glow, INK, line } from "../art/kit";
import { roundFace } from "../art/people/round-face";
import { counterTop, hall, hanging, lantern, moonWindow, nameBoard, shelf } from "../art/scenery";
import { piece, thing } from "../art/ui/drawing";
import { PEOPLE } from "../figures/cast/people";

// The room is aligned with the lower edge of the screen. Taller phones show more of its wall.
const HIGH = 1760;
/**
 * The counter's edge is at 1120, measured from the top of the wall. Changing the height moves
 * everything that is placed relative to it, so the distance to the lower edge stays 640.
 */
const COUNTER = HIGH - 640;

const room = (): Markup => [
  hall(HIGH, COUNTER + 60, "#a84f58"),
  moonWindow(375, COUNTER - 400, 176),
  shelf(58, COUNTER - 170, 150, ["amphora", "teapot"]),
  shelf(542, COUNTER - 170, 150, ["funeral-urn", "amphora"]),
];

/**
 * The picture is 660 high, 20 more than the 640 below the counter's edge in the room. Aligned at
 * the bottom, its own y of 20 therefore meets that edge.
 */
const counter = (): Markup => counterTop(20, 660, 330);

/** The counter from a shorter distance, with the turntable for a stone. */
const bench = (): Markup => [
  counterTop(20, 880, 610),
  glow(375, 250, 420, "#fff0b0", 250),
  cast(oval(375, 392, 330, 62)),
  fill(oval(375, 384, 312, 60), INK),
  fill(oval(375, 382, 306, 55), linear("#fff0b0 #eab24f #a9602f")),
  fill(oval(375, 372, 306, 55), linear("#b9705a #7d4248")),
  line(oval(375, 372, 282, 47), "#f0c070", 4, { opacity: 0.7 }),
];

/** A board on the wall for the price and its changes. */
const priceBoard = () => [
  draw(form(box(0, 0, 598, 168, 22), linear("#fff0b0 #eab24f #b9702f"), { sh: 0 })),
  fill(box(11, 11, 576, 146, 14), linear("#4a3354 #392540")),
  line("M262,26V142", "#f0c070", 3, { opacity: 0.4 }),
  line("M286,46H566M286,84H566M286,122H566", "#ffffff", 3, { opacity: 0.1 }),
];

/** An arrow around the turntable, for turning the stone. */
const turnArrow = () => {
  // The shaft is drawn twice, 38 wide in ink and 23 wide in cream, which leaves an outline of 7.5
  // on both sides. The heads must be painted in the same order, or the ink would cover the cream
  // shaft.
  const way = "M52,-34C34,4 4,24 -34,27";
  return [
    line(way, INK, 38),
    fill("M-22,-12L-64,26L-20,62Z", INK, { stroke: INK, strokeWidth: 14, strokeLinejoin: "round" }),
    line(way, "#fff6de", 23),
    fill("M-24,-6L-58,26L-22,55Z", "#fff6de", { stroke: "#fff6de", strokeWidth: 4, strokeLinejoin: "round" }),
  ];
};

/** Highlights a mark that can be discussed. */
const worthAWord = () => [
  line(oval(0, 0, 40), INK, 8, { strokeDasharray: "18 13.4", opacity: 0.55 }),
  line(oval(0, 0, 40), "#fff3b0", 5, { strokeDasharray: "18 13.4" }),
];

/** Shows whether discussing a mark raises or lowers the price. */
const tendency = (colour: string, turn: number) => () => [
  fill(oval(0, 0, 21), INK),
  fill(oval(0, 0, 17), colour),
  at(0, 0, line("M0,10V-8M-8,-1L0,-9L8,-1", "#ffffff", 5.5), turn),
];

/** The size on the table on which stones are examined. */
const STONE = { w: 440, h: 300 };

/**
 * The atlas name contains the icon, so each stone, and each chosen version, names an atlas of its
 * own.
 */
const stone = (draw: () => Markup, density: number, icon: string): PictureRecipe => ({
  ...thing(STONE.w, STONE.h, draw),
  density,
  quality: 84,
  atlas: `stones/${icon}`,
});

/**
 * Makes two pictures for each stone: the plain one and, with the suffix "_1", the chosen one.
 */
const stones = Object.entries(STONES).flatMap(([icon, [rind, options]]): [string, PictureRecipe][] => {
  // Missing factors count as 1. A stone with a width factor of 1.25 is scaled by 0.8, so that
  // stretched stones still fit the common size.
  const { wide = 1, high = 1 } = options;
  // A turned stone is mirrored, so its shadow must be symmetric.
  const drawn = () => at(0, 6, rawStone(rind, { ...options, shadow: 0 }), 0, 1 / Math.max(wide, high));
  // Uses the same drawing at the same place and scale, so the stone doesn't jump when the pictures
  // are exchanged. The glow comes first and stays behind it; its width of 436 just fits into 440.
  const chosen = () => [glow(0, 8, 218, "#ffe98a", 148), drawn()];
  return [
    [`img/jadeIcon/${icon}`, stone(drawn, 1.5, icon)],
    [`img/jadeIcon/${icon}_1`, stone(chosen, 0.9, `${icon}-chosen`)],
  ];
});

/** A mark with a pale edge. */
const scar = () => [
  fill(flow("-26,6 -20,-14 0,-20 22,-12 28,6 10,18 -12,16"), "#f0d2a0", { opacity: 0.5 }),
  fill(flow("-20,4 -14,-10 2,-14 18,-8 20,4 6,12 -10,12"), "#3d2a3c", { opacity: 0.8 }),
  line("M-10,0L8,-6M-4,8L12,2", "#7d5a52", 3.5),
];

/**
 * Returns a drawing of a crack. The pale line is shifted down and painted first, so it shows as a
 * lit edge beside the dark one. Branches are thinner and should start at corners of the main path,
 * as at -16, -14 in the first crack.
 */
const split = (way: string, branches: string) => () => [
  line(way, "#f3d9b0", 9, { opacity: 0.65, transform: "translate(1.5 3.5)" }),
  line(way, "#2b1c33", 7),
  line(branches, "#2b1c33", 4.5),
];

/**
 * The folder is the kind of mark and the number its variant: one for jade, two for flaws, three
 * for cracks. Code that picks a variant must stay within these numbers.
 */
const trails: Pictures = {
  "img/jadeTrail/jade/icon_1": thing(78, 72, MARKS.jade),
  "img/jadeTrail/flaw/icon_1": thing(74, 60, MARKS.flaw),
  "img/jadeTrail/flaw/icon_2": thing(74, 60, scar),
  "img/jadeTrail/crack/icon_1": thing(
    92,
    80,
    split("M-38,-28L-16,-14L-20,2L6,8L2,24L34,32", "M-16,-14L2,-28M6,8L26,-4M2,24L-16,32"),
  ),
  "img/jadeTrail/crack/icon_2": thing(80, 78, MARKS.crack),
  "img/jadeTrail/crack/icon_3": thing(74, 76, split("M10,-32L-6,-16L8,-2L-10,12L0,30", "M8,-2L26,4M-10,12L-26,8")),
};

/**
 * The size of a chart cell without its scale; the outline and the coloured stroke near the lower
 * edge are both derived from it.
 */
const CELL = { w: 118, h: 74 };

/** The price over time: blue for the initial price, red for a rise, green for a fall. */
const STEPS = { start: "#5ddff5", rise: "#f55a52", fall: "#5cf66d" };

/**
 * Three steps with a dot, a cell and a line each give nine pictures, such as "chart/cell-rise".
 * The step's key becomes part of the path, so renaming a key renames its pictures.
 */
const chart = Object.entries(STEPS).flatMap(([name, colour]): [string, PictureRecipe][] => [
  [`chart/dot-${name}`, thing(26, 26, () => fill(oval(0, 0, 11), colour, { stroke: INK, strokeWidth: 4.5 }))],
  [
    `chart/cell-${name}`,
    piece(CELL.w, CELL.h, () => [
      draw(
        form(
          `M14,0H${CELL.w - 14}Q${CELL.w},0 ${CELL.w},14V${CELL.h - 14}Q${CELL.w},${CELL.h} ${CELL.w - 14},${CELL.h}H14Q0,${CELL.h} 0,${CELL.h - 14}V14Q0,0 14,0Z`,
          "#4a3354",
          { w: 4.5, by: [-2, -4], rim: 0.2 },
        ),
      ),
      line(`M18,${CELL.h - 7}H${CELL.w - 18}`, colour, 3.5, { opacity: 0.8 }),
    ]),
  ],
  [`chart/line-${name}`, piece(122, 14, () => [line("M0,7H122", INK, 14), line("M0,7H122", colour, 7)])],
]);

/**
 * The dark disc is 134 wide in a picture of 140 and lies behind the face as its rim.
 */
const face = (who: typeof PEOPLE.hero, sky: string, turn: number) => () => [
  fill(oval(0, 0, 67), INK),
  at(0, 0, roundFace(who, sky, { scale: 0.3, look: { turn } }), 0, 1.24),
];

/**
 * The plate has no lettering; its drawings are joined as strings, with the highlight last so that
 * it lies on top.
 */
const soldOut = () =>
  draw(form("M-88,-28H88V28H-88Z", linear("#8a7f96 #5b5068"), { w: 5, sh: 0 })) +
  line("M-78,-20H78", "#ffffff", 3, { opacity: 0.4 });

/** A light ribbon, shown if a good stone is on offer. */
const goodHint = () => [
  shadow("M-300,-44H300L330,0L300,44H-300L-330,0Z", "#ffdf5a", { blur: 16, opacity: 0.9 }),
  draw(form("M-300,-44H300L330,0L300,44H-300L-330,0Z", linear("#ffe98a #ffb52e #e0782a"), { sh: 0 })),
  line("M-292,-34H292", "#fff6d8", 4, { opacity: 0.9 }),
];

/**
 * Drawings passed to "thing" are centred on 0, 0, while those passed to "piece" start at the upper
 * left corner. A drawing moved from one to the other must have its coordinates shifted, or it
 * would be cut off.
 */
export default {
  ...trails,
  ...Object.fromEntries(stones),
  ...Object.fromEntries(chart),
  room: { draw: () => svg(750, HIGH, room()), late: true, quality: 84 },
  counter: { draw: () => svg(750, 660, counter()), late: true, quality: 84 },
  bench: { draw: () => svg(750, 880, bench()), late: true, quality: 84 },
  "price-board": piece(598, 168, priceBoard),
  turn: thing(150, 130, turnArrow),
  point: thing(110, 110, worthAWord),
  dearer: thing(46, 46, tendency("#f0524a", 0)),
  cheaper: thing(46, 46, tendency("#35b558", 180)),
  lantern: hanging(120, 840, () => lantern(0, 780, 88)),
  board: piece(284, 74, () => nameBoard(142, 0, 284)),
  circle: thing(104, 104, () => examining(42)),
  hero: thing(140, 140, face(PEOPLE.hero, "#58aca4", -0.4)),
  "sold-out": thing(190, 70, soldOut),
  "good-hint": thing(700, 130, goodHint),
} satisfies Pictures;
