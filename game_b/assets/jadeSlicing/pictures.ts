/*
 * Draws the workshop in which raw stones are sawn: the room, the saw in separate parts, the cut
 * slices, the star ratings and the signs. Blade, blur and arm are separate pictures because the
 * cutter's animation turns and fades them independently while moving them together. Numbered
 * pictures go through `entries`, which turns lists of keys and values into paths and recipes. The
 * sizes of the saw's parts must agree with their positions in the cutter.
 */
import { box, fill, linear, type Markup, oval, radial, svg } from "#art/kit";
import type { PictureRecipe, Pictures } from "#art/recipe";
import { type JadeColour, label, RINDS, rawStone, SLICES, slice } from "../art/jade";
import { at, draw, flow, form, glint, glow, INK, icon, line, rays } from "../art/kit";
import { roundFace } from "../art/people/round-face";
import { bench, hall, hanging, lantern, moonWindow, nameBoard } from "../art/scenery";
import { piece, thing } from "../art/ui/drawing";
import { KEEPER } from "../jade/keeper";

// The room is aligned with the lower edge of the screen. Taller phones show more of its wall.
const HIGH = 1760;
const BENCH = HIGH - 560;

/**
 * The wall ends behind the bench, 40 below its upper edge, so no joint is visible.
 */
const room = (): Markup => [hall(HIGH, BENCH + 40, "#5f7fa8"), moonWindow(375, BENCH - 430, 190), bench(BENCH, HIGH)];

/**
 * The teeth start at this radius and reach 16 further, to 144. The pictures of the blade and its
 * blur are 300 wide, so 6 remain for the outline.
 */
const RADIUS = 128;
const STEEL = "#ffffff #c9d3e3 #8d9ab5";

const blade = () => {
  // `turn` is in radians here, while the turns given to `at` are in degrees.
  const spot = (turn: number, reach: number) =>
    `${(Math.cos(turn) * reach).toFixed(1)},${(Math.sin(turn) * reach).toFixed(1)}`;
  // A tooth takes 15 degrees. It climbs from radius 128 to 144 over the first 8.25 degrees and
  // drops back over the remaining 6.75, where the next tooth starts. The uneven slopes make the
  // teeth lean in one direction.
  const teeth = Array.from({ length: 24 }, (_, i) => {
    const [from, to] = [(i / 24) * 2 * Math.PI, ((i + 0.55) / 24) * 2 * Math.PI];
    return `${spot(from, RADIUS)}L${spot(to, RADIUS + 16)}`;
  });
  // The three holes sit off the centre, 66 from it, which makes slow turns of the blade easy to
  // see.
  return [
    draw(form(`M${teeth.join("L")}Z`, linear(STEEL, [0, 0, 1, 1]), { sh: 0 })),
    line(oval(0, 0, RADIUS * 0.74), "#8d9ab5", 5, { opacity: 0.7 }),
    [20, 140, 260].map((turn) => at(0, 0, fill(oval(0, -66, 13), "#7f8dab", { stroke: INK, strokeWidth: 4 }), turn)),
  ];
};

/** The rotating blade: a blurred disc with a bright edge. */
const blur = () => [
  fill(oval(0, 0, RADIUS + 17), INK, { opacity: 0.35 }),
  fill(oval(0, 0, RADIUS + 13), radial("#eef4ff #b9c6dc@.55 #dbe6f6@.8 #ffffff@.93 #9fb0cc", [0.5, 0.5, 0.5])),
  [20, 110, 200, 290].map((turn) =>
    at(0, 0, fill(`M0,0L-18,${-RADIUS}Q0,${-RADIUS - 8} 26,${-RADIUS + 2}Z`, "#ffffff", { opacity: 0.5 }), turn),
  ),
  line(oval(0, 0, RADIUS * 0.52), "#8d9ab5", 4, { opacity: 0.45 }),
];

/**
 * Must be the same as `ARM` in the cutter, which places this picture at half its length so that
 * its lower end meets the blade's middle.
 */
const ARM = 1300;
/**
 * The blade's axis is at 0, 0 and the arm extends upwards from it. The hub is drawn last and
 * covers the end of the arm.
 */
const arm = () => [
  draw(form(`M-34,${-ARM}H34L46,-10Q0,26 -46,-10Z`, "#e8574a", { by: [-8, -6] })),
  line(`M-14,${-ARM}V-40`, "#ffd0b8", 7, { opacity: 0.7 }),
  fill(oval(0, 0, 30), INK),
  fill(oval(0, 0, 24), linear("#fff0b0 #eab24f #b9702f")),
];

/** The place for a stone. */
const add = () => {
  const edge = flow("-170,30 -150,-62 -60,-116 70,-110 156,-40 168,40 104,92 -96,94", true, 0.14);
  return [
    fill(edge, "#fff6d8", { opacity: 0.2 }),
    line(edge, INK, 13, { opacity: 0.5, strokeDasharray: "26 22" }),
    line(edge, "#fff6d8", 7, { strokeDasharray: "26 22" }),
    line("M-40,-10H40M0,-50V30", INK, 34),
    line("M-40,-10H40M0,-50V30", "#ffe27a", 20),
  ];
};

/** Shows where stones come from: the owner of the market holds one. */
const source = () => [
  fill(box(-190, -56, 380, 112, 56), "#2f1a3d", { opacity: 0.62 }),
  fill(oval(-118, 0, 50), INK),
  at(-118, 0, roundFace(KEEPER, "#e59a4a", { scale: 0.3, look: { turn: 0.4 } }), 0, 0.92),
  line("M-44,0H0M-14,-18L4,0L-14,18", INK, 18),
  line("M-44,0H0M-14,-18L4,0L-14,18", "#ffe27a", 9),
  at(98, 0, rawStone(RINDS.rust, { shadow: 0 }), 0, 0.38),
];

/**
 * The index becomes the number in the path, from `light_0` to `light_3`.
 */
const LIGHTS = ["#dfe8d4", "#8fd4ff", "#c99aff", "#ffd75e"];

/**
 * The glint needs a `clear` above 0.85, so a row with exactly 0.85 has none. A row with an empty
 * sign gets no label.
 */
const cut = ([colour, clear, sign]: (typeof SLICES)[number]): PictureRecipe => ({
  ...thing(330, 280, () => [
    slice(colour as JadeColour, clear),
    clear > 0.85 && glint(8, 52, 1.1),
    sign && at(56, 34, label(sign), 0, 1.7),
  ]),
  density: 2.2,
});

const STARS = 6;
const grade = (stars: number) => () =>
  Array.from({ length: STARS }, (_, i) => {
    // Centres the row: the six places lie at -165, -99, -33, 33, 99 and 165. Missing stars become
    // pale dots, so the row keeps its places at any grade.
    const x = (i - (STARS - 1) / 2) * 66;
    return i < stars ? icon("star", x, 0, 58, { ring: 3.2 }) : fill(oval(x, 0, 9), "#fff0dc", { opacity: 0.45 });
  });

/**
 * Accepts arrays as well as iterators such as `LIGHTS.entries()`, and spreads them into an array
 * before mapping. The pair 0 and "#dfe8d4" with the path "img/_light/light_" gives the key
 * "img/_light/light_0".
 */
const entries = <Value>(
  list: Iterable<readonly [string | number, Value]>,
  path: string,
  make: (value: Value) => PictureRecipe,
) => Object.fromEntries([...list].map(([key, value]) => [`${path}${key}`, make(value)]));

/**
 * The levels use pairs of equal numbers from 1 to 6, so `level_3` shows three stars and there is
 * no `level_0`.
 */
export default {
  ...entries(Object.entries(SLICES), "img/_icon/", (row) => ({ ...cut(row), alone: true })),
  ...entries(LIGHTS.entries(), "img/_light/light_", (colour) => ({
    ...thing(900, 900, () => rays(0, 0, 440, colour)),
    density: 0.6,
    alone: true,
  })),
  ...entries(
    Array.from({ length: STARS }, (_, i) => [i + 1, i + 1] as const),
    "img/_level/level_",
    (stars) => ({ ...thing(400, 66, grade(stars)), atlas: "jadeSlicing/grades" }),
  ),
  room: { draw: () => svg(750, HIGH, room()), late: true, quality: 84 },
  "saw/blade": thing(300, 300, blade),
  "saw/blur": thing(300, 300, blur),
  "saw/arm": { ...piece(100, ARM, () => at(50, ARM, arm())), density: 1, alone: true },
  add: thing(360, 240, add),
  source: thing(390, 120, source),
  lantern: hanging(120, 840, () => lantern(0, 780, 84)),
  board: piece(284, 74, () => nameBoard(142, 0, 284)),
  flash: { ...thing(440, 440, () => glow(0, 0, 210, "#fff3c8")), density: 0.6 },
  dust: { ...thing(96, 96, () => fill(oval(0, 0, 46), radial("#ffffff@0@.9 #ffffff@.5@.5 #ffffff@1@0"))), density: 1 },
} satisfies Pictures;
