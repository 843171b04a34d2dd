/*
 * Draws the quarry: its landscape, the hoist's bucket, the stones of the heap, and the small
 * things that appear when one digs. Sizes, colours and seeds of the stones come from STONES in
 * heap.ts, whose animated figure asks for the pictures by the same index. GROUND is shared as
 * well, so the landscape and the heap stay at the same height.
 */
import { fill, linear, type Markup } from "#art/kit";
import type { Pictures } from "#art/recipe";
import { at, cast, draw, form, glow, INK, icon, line } from "../art/kit";
import { quad, rock, wood } from "../art/materials";
import { distance, hanging, sand, scene } from "../art/scenery";
import { thing } from "../art/ui/drawing";
import { GROUND, STONES } from "./heap";

/** The lower edge of the ground on the tallest phone. */
const FOOT = 1730;

const cliffs = (y: number) => [
  rock(-40, y, 330, 250, { colour: "#d9bfa8", seed: 3 }),
  rock(250, y - 30, 300, 190, { colour: "#d9bfa8", seed: 5 }),
  rock(560, y, 360, 270, { colour: "#d9bfa8", seed: 9 }),
  rock(760, y + 60, 260, 230, { colour: "#d9bfa8", seed: 7 }),
];

/**
 * Fills a hill from its crest down to `foot` and traces the same crest with a light line, so the
 * two can't drift apart.
 */
function mound(y: number, foot: number): Markup {
  // With y = 894 the crest runs through (300, 850) and (600, 838) to (760, 870). It starts and
  // ends 10 outside the page width of 750, which hides the ends of the line. T mirrors the
  // previous control point and so keeps the joins smooth.
  const crest = `M-10,${y}Q120,${y - 74} 300,${y - 44}T600,${y - 56}T760,${y - 24}`;
  return [fill(`${crest}V${foot}H-10Z`, linear("#f3d596 #e3b678")), line(crest, "#fff3cf", 6)];
}

/** A beam on two posts. */
const hoist = () => [
  wood(quad(-112, -258, -94, -260, -150, 0, -172, 0), 1, "#c98a4b", { seed: 1 }),
  wood(quad(-100, -262, -84, -258, -34, -20, -54, -16), 1, "#c98a4b", { seed: 2 }),
  at(-98, -252, wood(quad(-30, -12, 254, -10, 254, 8, -30, 8), 1, "#c98a4b", { seed: 3 }), -9),
];

/** A bucket full of stones, on its rope. */
const bucket = () => [
  line("M0,0V92", INK, 7),
  line("M0,0V92", "#f0cf8e", 3),
  rock(0, 94, 44, 24, { colour: "#d6cfdc", seed: 4 }),
  draw(form("M-30,92H30L22,138Q0,148 -22,138Z", "#7fb3bd", { inside: line("M-28,104H28", "#cddcbe", 4) })),
];

/**
 * Painted from back to front. The front ground starts at GROUND - 60 = 1090 and covers the
 * straight lower edge of the mound, which ends at 1150.
 */
const place = () => [
  distance(GROUND - 520),
  sand(GROUND - 560, FOOT),
  cliffs(GROUND - 300),
  mound(GROUND - 256, GROUND),
  fill(`M0,${GROUND - 60}H750V${FOOT}H0Z`, linear("#e3b678 #d0935a")),
  at(420, GROUND - 30, hoist(), 0, 1.5),
  cast(
    `M60,${GROUND - 10}Q380,${GROUND - 60} 700,${GROUND - 6}Q740,${GROUND + 50} 420,${GROUND + 62}Q90,${GROUND + 66} 60,${GROUND - 10}Z`,
  ),
  rock(664, GROUND + 150, 120, 80, { colour: "#cdc5d2", seed: 4 }),
  rock(722, GROUND + 190, 80, 56, { colour: "#cdc5d2", seed: 6 }),
  rock(50, GROUND + 196, 110, 70, { colour: "#cdc5d2", seed: 8 }),
  glow(90, 160, 380, "#fffdf0"),
];

/**
 * A foot at height / 2 puts the stone on the lower edge of its centred picture. The heap places
 * the centre at y + height / 2, so stone 1 with y 10 and height 262 has its centre at 141 and its
 * foot at 10 again.
 */
const stones = STONES.map(({ width, height, colour, seed }, i) => [
  `stone/${i}`,
  { ...thing(width, height, () => rock(0, height / 2, width, height, { colour, seed })), density: 1.5 },
]);

/** Alternative pictures of the same size for the two largest visible stones. */
const KINDS = {
  sand: {
    colour: "#e2b98c",
    seed: 21,
    // Lengths are fractions of the stone's size around its centre, so the same waves fit both
    // stones. The lower one runs from -0.4 to 0.42 of the width.
    inside: (w: number, h: number) =>
      line(
        `M${-0.4 * w},${0.2 * h}q${0.2 * w},${-0.12 * h} ${0.42 * w},0t${0.4 * w},${-0.04 * h}M${-0.34 * w},${-0.06 * h}q${0.2 * w},${-0.1 * h} ${0.4 * w},0`,
        "#b97f5c",
        6,
        { opacity: 0.6 },
      ),
  },
  slate: {
    colour: "#9fb2cc",
    seed: 8,
    inside: (w: number, h: number) =>
      line(
        `M${-0.2 * w},${-0.2 * h}l${0.16 * w},${0.18 * h}l${-0.04 * w},${0.2 * h}l${0.2 * w},${0.16 * h}`,
        "#f2f8ff",
        8,
        { opacity: 0.85 },
      ),
  },
  moss: {
    colour: "#b9b0a8",
    seed: 30,
    // A patch near the upper edge. The relative curves add up to zero, so the outline ends where
    // it began and Z adds no straight edge.
    inside: (w: number, h: number) =>
      fill(
        `M${-0.26 * w},${-0.26 * h}q${0.1 * w},${-0.18 * h} ${0.3 * w},${-0.16 * h}q${0.12 * w},${0.02 * h} ${0.16 * w},${0.14 * h}q${-0.08 * w},${0.14 * h} ${-0.14 * w},${0.02 * h}q${-0.06 * w},${0.16 * h} ${-0.14 * w},${0.04 * h}q${-0.08 * w},${0.12 * h} ${-0.18 * w},${-0.04 * h}Z`,
        "#79b356",
      ),
  },
};
/**
 * 1 and 4 are positions in STONES, so they must be adapted if that list is reordered. The keys
 * look like `stone/1-sand`.
 */
const turned = [1, 4].flatMap((i) =>
  Object.entries(KINDS).map(([kind, { colour, seed, inside }]) => {
    const { width, height } = STONES[i];
    // Adding i gives the two stones different outlines: slate uses seed 9 for stone 1 and 12 for
    // stone 4. This local `draw` hides the imported function of the same name.
    const draw = () => rock(0, height / 2, width, height, { colour, seed: seed + i, vein: inside(width, height) });
    return [`stone/${i}-${kind}`, { ...thing(width, height, draw), density: 1.3, late: true }];
  }),
);
const dwellers = ["lizard", "hedgehog", "frog"].map((name) => [
  `dweller/${name}`,
  { ...thing(110, 110, () => icon(name, 0, 0, 100)), late: true },
]);

export default {
  place: scene(1.2, place, 1660),
  bucket: hanging(130, 240, () => at(0, 4, bucket(), 0, 1.5)),
  ...Object.fromEntries([...stones, ...turned, ...dwellers]),
  chip: { ...thing(40, 36, () => rock(0, 16, 32, 28, { colour: "#cdc5d2", seed: 2 })), density: 1.2 },
  dust: { ...thing(96, 96, () => glow(0, 0, 46, "#f6e3c0")), density: 1 },
} satisfies Pictures;
