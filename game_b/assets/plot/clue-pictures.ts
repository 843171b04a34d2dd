/*
 * Draws the small clue tiles and the portraits of the dinner story and exports them as one table
 * of picture recipes. The clues are a list of drawing functions, which `clue` puts on a common
 * tile, while the portraits come from a table of person, expression and colour. Keys are made from
 * list positions and table ids.
 */
import type { Markup } from "#art/kit";
import type { PictureRecipe, Pictures } from "#art/recipe";
import { at, draw, form, INK, icon, line } from "../art/kit";
import { face, faceGone } from "../art/people/face-tile";
import type { Look } from "../art/people/headshot";
import { bed } from "../art/scenery";
import { qualityTile } from "../art/ui/cells";
import { thing } from "../art/ui/drawing";
import { EXTRAS } from "../figures/cast/extras";
import { PEOPLE } from "../figures/cast/people";
import type { PersonRecipe } from "../figures/drawing/recipe";

/**
 * Both outlines are about 50 high around 0, 0, so `turn` spins a seed about its own middle; `half`
 * takes the broken shape.
 */
const seed = (x: number, y: number, turn: number, half = false) =>
  at(
    x,
    y,
    draw(
      form(half ? "M0,-26Q24,-8 12,24L-4,10Z" : "M0,-28Q25,-8 14,24Q0,34 -14,24Q-25,-8 0,-28Z", "#fff3d6", {
        w: 4,
        by: [-2, -3],
        inside: line("M-6,-16V24M6,-16V24", "#5a4a5a", 5),
      }),
    ),
    turn,
  );

/** Events of the dinner in small pictures 100 wide. */
const CLUES: (() => Markup)[] = [
  () => [
    seed(-24, -12, -30),
    seed(22, -20, 24, true),
    seed(4, 22, 80),
    icon("droplet", 34, 22, 30, { ring: 3, turn: 20 }),
  ],
  () => [icon("door", 20, -2, 74), icon("rightwards-hand-light", -22, 12, 56)],
  () => [icon("collision", 20, 14, 64), icon("mans-shoe", -8, -6, 74, { turn: -30, flip: true })],
  () => [
    draw(
      form("M-36,-42H28L38,-32V42H-36Z", "#fff6e4", {
        w: 4,
        inside: line("M-24,-24H20M-24,-8H24M-24,8H10", "#a9a3b8", 5),
      }),
    ),
    line("M-18,30q8,-16 14,-2t14,-4t16,0", "#d8394b", 5),
    icon("writing-hand-light", 24, 20, 46),
  ],
  () => at(2, 16, bed(false), -6, 0.19),
  () => [at(0, 0, draw(form("M-50,-5H50V5H-50Z", "#e0a860", { w: 4, by: [-1, -3] })), -32), icon("socks", 14, 16, 48)],
  () => [icon("raised-hand-light", 0, 2, 66), line("M-44,-22q-10,12 0,24t0,24M44,-22q10,12 0,24t0,24", INK, 5)],
];

/**
 * The tile's corner goes to -60, -60 to centre it on the origin, where the drawing is centred too,
 * slightly reduced to leave a rim.
 */
const clue = (drawing: () => Markup): PictureRecipe => ({
  ...thing(120, 120, () => [at(-60, -60, qualityTile(120, 3)), at(0, 0, drawing(), 0, 0.94)]),
  atlas: "clue",
  late: true,
});

/**
 * The keys become part of the picture names, and 4 is not used, so there is no `face/4`.
 */
const FACES: Record<number, [PersonRecipe, Look, string]> = {
  1: [PEOPLE.hero, { turn: 0.3, nod: 4, mouth: "sad", frown: -12 }, "#5fb9cf"],
  2: [PEOPLE.aunt, { turn: -0.3, frown: 14, mouth: "sad" }, "#e59aa8"],
  3: [PEOPLE.uncle, { turn: -0.3, frown: 16, mouth: "grit" }, "#e9b56a"],
  5: [PEOPLE.cousin, { turn: -0.3, mouth: "grin", eyes: "half" }, "#a99ad6"],
  6: [EXTRAS.youngUncle, { turn: -0.2, mouth: "oh", brow: 8, frown: -14 }, "#8fc7a0"],
};

/**
 * Clue names count from 1 in list order, `clue/1` to `clue/7`, so inserting a clue in the middle
 * renames those after it.
 */
export const cluePictures: Pictures = {
  ...Object.fromEntries(CLUES.map((drawing, i) => [`clue/${i + 1}`, clue(drawing)])),
  ...Object.fromEntries(Object.entries(FACES).map(([id, who]) => [`face/${id}`, face(...who)])),
  "face/gone": faceGone,
};
