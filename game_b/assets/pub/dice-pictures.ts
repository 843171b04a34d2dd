/*
 * Draws the six faces of a die, the cup and the tray. The faces are generated from lists of pip
 * positions, and all pictures leave through one record whose keys the animated die and cup refer
 * to.
 */
import { box, fill, linear, oval } from "#art/kit";
import type { Pictures } from "#art/recipe";
import { draw, form, INK, line } from "../art/kit";
import { thing } from "../art/ui/drawing";

/**
 * Two columns and three rows, read from left to right and from top to bottom, plus the centre.
 */
const [A, B, C, D, E, F, MIDDLE] = [
  [-1, -1],
  [1, -1],
  [-1, 0],
  [1, 0],
  [-1, 1],
  [1, 1],
  [0, 0],
];
/**
 * The entry at index n holds n + 1 pips, hence `value - 1` below.
 */
const FACES = [[MIDDLE], [A, F], [A, MIDDLE, F], [A, B, E, F], [A, B, MIDDLE, E, F], [A, B, C, D, E, F]];

const die = (value: number) => () => {
  // One and four are red, as is usual on Chinese dice.
  const ink = value === 1 || value === 4 ? "#e23b4e" : INK;
  // The shift of -1 centres the pips on the upper face, which reaches from y -38 to 36.
  const pips = FACES[value - 1].map(([x, y]) => fill(oval(x * 21, y * 20 - 1, value === 1 ? 15 : 8.5), ink));
  return [
    fill(oval(8, 42, 46, 14), "#1d1036", { opacity: 0.4 }),
    draw(form(box(-39, -38, 78, 84, 17), "#cfb9d6", { sh: 0 })),
    fill(box(-39, -38, 78, 74, 17), linear("#ffffff #fff3dc")),
    pips,
  ];
};

/** The cup upside down, as wide as the tray's cloth. */
const cup = () => [
  draw(
    form("M-254,112L-196,-96Q0,-176 196,-96L254,112Q0,172 -254,112Z", "#4a3f63", {
      by: [-18, -8],
      inside: [
        line("M-262,74Q0,136 262,74", "#f3b63f", 18),
        line("M-214,-46Q0,16 214,-46", "#f3b63f", 12),
        line("M-150,-40L-186,96", "#8f7fb6", 16, { opacity: 0.55 }),
      ],
    }),
    form("M-196,-96Q0,-176 196,-96Q0,-18 -196,-96Z", "#6b5a8a", { w: 4 }),
  ),
  line("M-150,-98Q0,-150 150,-98", "#a596c8", 6, { opacity: 0.7 }),
];

const tray = () => [
  fill(box(-270, -116, 540, 250, 46), "#10383a", { opacity: 0.4 }),
  draw(form(box(-270, -124, 540, 248, 46), "#c07a45")),
  fill(box(-254, -109, 508, 218, 33), linear("#8f2f45 #b8405a"), { stroke: INK, strokeWidth: 4 }),
  line(box(-238, -93, 476, 186, 22), "#ffd98a", 3, { opacity: 0.35 }),
];

const dice = FACES.map((_, i) => [`img/dice/icon_${i + 1}`, thing(90, 90, die(i + 1))]);

export const dicePictures: Pictures = {
  ...Object.fromEntries(dice),
  cup: { ...thing(530, 340, cup), density: 1.4 },
  tray: { ...thing(560, 260, tray), density: 1.4 },
};
