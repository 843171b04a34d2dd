/*
 * Draws the blowing game's pictures as vector markup and exports a table from picture name to
 * recipe. Small helpers build the parts, and within each drawing later parts cover earlier ones.
 * Drawings for `thing` are laid out around 0, 0, while the curls are moved into place inside a
 * `piece`. `wind.ts` asks for `wind/1` to `wind/3` and `tornado` by these names, so they must
 * change together.
 */
import { box, fill, linear, type Markup, oval } from "#art/kit";
import type { Pictures } from "#art/recipe";
import { at, cast, draw, form, INK, icon, line, soft } from "../art/kit";
import { awning, quad, wood } from "../art/materials";
import { distance, leaves, SEEN, sand, scene, tuft, wide } from "../art/scenery";
import { piece, thing } from "../art/ui/drawing";

/** The y position at which the beach begins. */
const GROUND = 600;

/**
 * Painted from far to near. The tufts grow with their y position, from 0.7 at 660 to 1.1 at 1230,
 * which gives the sand its depth.
 */
const beach = (): Markup => [
  distance(GROUND),
  sand(GROUND, SEEN.foot),
  fill(oval(375, 1120, 420, 70), "#43215f", { opacity: 0.16 }),
  [
    [50, 690, 0.8],
    [700, 660, 0.7],
    [60, 1230, 1.1],
  ].map(([x, y, scale]) => tuft(x, y, scale, "#a9b65a")),
  leaves(7, 4, 60, 1180, 640, 380),
];

/** Measures of the table's picture: the height of its front edge, and the two ends of the track. */
const EDGE = 40;
/**
 * Both are x positions, 365 apart, with their middle at 375.5, almost the centre of the picture,
 * which is 750 wide.
 */
const [HERS, HIS] = [193, 558];

/**
 * The groove runs 30 past each end, and the plank is wider at its front (96) than at its back (84)
 * for perspective. The nine small marks divide the way into tenths: the step is 36.5, so they go
 * from x 229.5 to 521.5, and the red and blue lines mark the ends themselves.
 */
const track = (y: number): Markup => [
  wood(quad(HERS - 84, y - 12, HIS + 84, y - 12, HIS + 96, y + 62, HERS - 96, y + 62), 2, "#e0a860", {
    seed: 6,
    lying: true,
    w: 5,
  }),
  fill(box(HERS - 30, y - 2, HIS - HERS + 60, 42, 21), linear("#e9bd83 #fff0cd"), { stroke: INK, strokeWidth: 4 }),
  line(`M${HERS},${y - 1}v40`, "#e8413c", 9),
  line(`M${HIS},${y - 1}v40`, "#35a3d3", 9),
  line(
    Array.from({ length: 9 }, (_, i) => `M${HERS + ((i + 1) * (HIS - HERS)) / 10},${y + 28}v8`).join(""),
    "#b97a45",
    3,
  ),
];

/**
 * The order matters: the board reaches down to y 104 and so hides the upper 20 units of the cloth,
 * which starts at 84. Board and cloth go past both sides of the picture, so their ends aren't
 * seen.
 */
const table = (): Markup => [
  cast(`M-20,${EDGE + 44}H770V${EDGE + 250}Q375,${EDGE + 300} -20,${EDGE + 250}Z`, 0.16),
  awning(-40, EDGE + 44, 830, 178, { stripes: 11, sag: 4 }),
  wood(quad(-20, EDGE, 770, EDGE, 790, EDGE + 64, -40, EDGE + 64), 2, "#c98a4b", { seed: 8, lying: true, w: 5 }),
  track(EDGE - 6),
];

/**
 * Each curl starts near 0, 0, at the mouth, and runs to the left. `wind.ts` mirrors the picture
 * for air that moves right.
 */
const curls = [
  "M0,0C-40,-34 -96,-30 -120,-54C-138,-76 -108,-96 -96,-76",
  "M-4,14C-60,4 -110,10 -158,-8C-184,-20 -176,-50 -154,-44",
  "M0,28C-40,44 -90,36 -122,56C-140,74 -112,92 -100,74",
];
const curl = (outline: string) =>
  piece(200, 200, () => at(190, 96, [line(outline, INK, 20), line(outline, "#eafcff", 10)]));

/** A round button whose upper half is brighter. */
const roundKey = (top: string, high: string, low: string, lip: string) =>
  thing(276, 290, () => [
    soft(oval(0, 4, 130), 10, 8, 0.4),
    fill(oval(0, 8, 134), INK),
    fill(oval(0, 8, 129), lip),
    fill(oval(0, -4, 129), linear(`${top} ${high}@.48 ${low}@.52 ${low}`)),
    fill(oval(-18, -78, 74, 30), "#ffffff", { opacity: 0.4 }),
  ]);

/** The background of the time, with space for minutes and seconds. */
const clockBoard = () => [
  draw(form(box(-168, -52, 336, 104, 24), "#6b3d5c", { by: [-4, -5] })),
  [-122, -52, 52, 122].map((x) => [
    draw(form(box(x - 30, -39, 60, 78, 12), "#fff6de", { w: 4, by: [0, -3], sh: 0.12 })),
    line(`M${x - 28},0h56`, "#d9c2a0", 3),
  ]),
  line("M0,-14v0M0,14v0", "#ffd54a", 14),
];

const arrow = () => draw(form("M-20,-40L30,0L-20,40Z", "#ffb52e", { by: [-3, -5] }));

export default {
  beach: scene(1.1, beach),
  table: wide(750, 330, 1.5, table),
  cockroach: thing(250, 250, () => icon("cockroach", 0, 0, 226, { ring: 7, turn: -96 })),
  trophy: thing(256, 256, () => icon("trophy", 0, 0, 216, { ring: 6 })),
  "wind/1": curl(curls[0]),
  "wind/2": curl(curls[1]),
  "wind/3": curl(curls[2]),
  "key/sun": roundKey("#ffd54a", "#ffb93c", "#ff9f2e", "#c9591f"),
  "key/leaf": roundKey("#c9f59a", "#7fd96a", "#45b45c", "#23735a"),
  "key/off": roundKey("#d9d3e6", "#c3bad6", "#a99fc0", "#7a6f95"),
  puff: thing(150, 150, () => icon("dashing-away", 0, 0, 128, { ring: 4.5 })),
  tornado: thing(160, 160, () => icon("tornado", 0, 0, 132, { ring: 5 })),
  bubbles: thing(90, 90, () => icon("bubbles", 0, 0, 74, { ring: 3.4 })),
  clock: thing(346, 116, clockBoard),
  arrow: thing(64, 96, arrow),
  "img/levelPage/icon_skill/icon_1": thing(120, 120, () => icon("dashing-away", 0, 0, 104, { ring: 4.5 })),
  "img/levelPage/icon_skill/icon_2": thing(120, 120, () => icon("lungs", 0, 0, 104, { ring: 4.5 })),
} satisfies Pictures;
