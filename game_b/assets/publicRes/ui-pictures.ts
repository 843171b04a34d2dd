/*
 * Builds the table of interface pictures from the drawing functions in art/ui. Buttons, signs,
 * tags and bar fillings are generated as pairs of key and recipe from lists of variants, and the
 * remaining entries are written out. The generated pairs are spread first, so a fixed entry with
 * the same key would replace one of them.
 */
import type { Pictures } from "#art/recipe";
import { glint, glow, icon, rays } from "../art/kit";
import { FILLINGS, filling, groove } from "../art/ui/bars";
import { bubble, tail } from "../art/ui/bubble";
import { BUTTON, button, FINISHES, type Finish, SIGNS, sign } from "../art/ui/buttons";
import { cell, qualityTile } from "../art/ui/cells";
import { piece, thing } from "../art/ui/drawing";
import { badge, exclamation, video } from "../art/ui/marks";
import { card, chip, nameplate, panel, promise, ribbon, slate, tag } from "../art/ui/panels";

/**
 * Each finish gives two pairs, such as `ui/button-X` and `ui/button-X-down`. flatMap removes just
 * the level between finishes, so the pairs stay whole for Object.fromEntries.
 */
const buttons = (Object.keys(FINISHES) as Finish[]).flatMap((finish) =>
  [false, true].map((pressed) => [
    `ui/button-${finish}${pressed ? "-down" : ""}`,
    piece(BUTTON.width, BUTTON.height, () => button(finish, pressed), BUTTON.slices),
  ]),
);

const signs = (Object.keys(SIGNS) as (keyof typeof SIGNS)[]).map((name) => [
  `ui/sign-${name}`,
  piece(84, 76, () => sign(name)),
]);

/**
 * The names become parts of picture keys, as in `ui/tag-red`, so renaming one breaks whatever asks
 * for that key.
 */
const TAGS = { red: "#b9573f", blue: "#2f8fc0", green: "#3f9a55", violet: "#7037b5", grey: "#6b5f75" };
const tags = Object.entries(TAGS).map(([name, colour]) => [
  `ui/tag-${name}`,
  piece(60, 44, () => tag(60, 44, colour), 16),
]);

/**
 * The slices keep 14 at the left and right ends of the width of 44, which leaves 16 in the middle
 * to stretch.
 */
const bars = Object.entries(FILLINGS).map(([name, colours]) => [
  `ui/filling-${name}`,
  piece(44, 28, () => filling(44, 28, colours), [14, 0, 14, 0]),
]);

/** Pictures that nearly every page uses. */
export const uiPictures = {
  ...Object.fromEntries([...buttons, ...signs, ...tags, ...bars]),
  "ui/panel": piece(120, 130, () => panel(120, 130), [48, 50, 48, 50]),
  "ui/ribbon": piece(320, 68, () => ribbon(320, 68, "#e8574a"), [148, 0, 148, 0]),
  "ui/card": piece(72, 80, () => card(72, 80), 32),
  "ui/chip": piece(60, 52, () => chip(60, 52, "#fff6de"), [26, 22, 26, 22]),
  "ui/chip-gold": piece(60, 52, () => chip(60, 52, "#ffdf7a"), [26, 22, 26, 22]),
  "ui/slate": piece(48, 48, () => slate(48, 48), 20),
  "ui/promise": piece(52, 40, () => promise(52, 40), [22, 0, 22, 0]),
  "ui/nameplate": piece(80, 66, () => nameplate(80, 66), [34, 0, 34, 0]),
  "ui/bubble": piece(76, 76, () => bubble(76, 76), 34),
  "ui/bubble-tail": piece(52, 46, tail),
  "ui/cell": piece(144, 144, () => cell(144)),
  ...Object.fromEntries(
    [0, 1, 2, 3].map((quality) => [`ui/tile-${quality}`, piece(120, 120, () => qualityTile(120, quality))]),
  ),
  "ui/groove": piece(64, 42, () => groove(64, 42), [24, 0, 24, 0]),
  "ui/badge": thing(42, 42, () => badge(17)),
  "ui/wanted": thing(46, 46, () => [badge(19), exclamation()]),
  "ui/video": thing(46, 36, video),
  "ui/coin": thing(56, 56, () => icon("coin", 0, 0, 50, { ring: 2.6 })),
  "ui/spark": thing(48, 48, () => [glow(0, 0, 12), glint(0, 0, 1.3)]),
  "ui/rays": { ...thing(900, 900, () => rays(0, 0, 440, "#ffffff")), density: 0.5, atlas: "ui/rays" },
} satisfies Pictures;
