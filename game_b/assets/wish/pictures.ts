import type { Markup } from "#art/kit";
import type { Pictures } from "#art/recipe";
import { at, draw, form, glow, icon } from "../art/kit";
import { distance, leaves, meadow, ribbon, scene, treeShadow, tuft, wishTreeParts } from "../art/scenery";
import { thing } from "../art/ui/drawing";
import { GROUND, MIDDLE } from "./tree";

/** Scale relative to the tree on the mountain. */
const SCALE = 1.58;

const place = (): Markup => [
  distance(GROUND - 250),
  meadow(GROUND - 256, 1730),
  at(375, GROUND, treeShadow(), 0, 1.5),
  leaves(16, 5, 60, GROUND - 150, 640, 330),
  [
    [60, 1190, 1.1],
    [700, 1170, 0.9],
    [560, 1290, 1.2],
    [300, 1370, 1.3],
    [60, 1400, 1.4],
  ].map(([x, y, scale]) => tuft(x, y, scale, "#79bb4c")),
  glow(90, 200, 400, "#fffdf0"),
];

const part = (one: () => Markup) => ({
  ...thing(720, 760, () => at(0, MIDDLE, one(), 0, SCALE)),
  density: 1.4,
  quality: 86,
  late: true,
});

export default {
  place: scene(1.2, place, 1660),
  "tree/back": part(wishTreeParts.back),
  "tree/trunk": part(wishTreeParts.trunk),
  "tree/front": part(wishTreeParts.front),
  ribbon: thing(40, 130, () => at(0, -44, ribbon(58), 0, 1.58)),
  lantern: thing(90, 110, () => at(0, 0, wishTreeParts.lantern(), 0, 1.6)),
  ...Object.fromEntries(
    ["bird", "butterfly", "owl", "parrot"].map((name) => [
      `dweller/${name}`,
      { ...thing(104, 104, () => icon(name, 0, 0, 94)), late: true },
    ]),
  ),
  deer: thing(72, 72, () => icon("deer", 0, 0, 66)),
  leaf: thing(26, 36, () => draw(form("M0,-15Q15,-4 0,15Q-15,-4 0,-15Z", "#a5d95e", { w: 3, by: [-3, -3] }))),
} satisfies Pictures;
