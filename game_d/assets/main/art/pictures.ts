/*
 * Builds the table that maps output paths to picture recipes. Each recipe holds a function that
 * draws the picture later, plus settings for margin, density, slices and atlas. Families that
 * differ only in tone, sign or game are generated from lists, and single pictures are written out.
 * `piece` declares the margin that `drawing` adds, so the wheel, rays, trail and swipe line, which
 * come from plain `svg`, have their own recipes without it.
 */
import { emoji, svg } from "#art/kit";
import type { PictureRecipe, Pictures } from "#art/recipe";
import { hand } from "./icons";
import { rays, swingLine, trail } from "./lights";
import { calendar, coin, film, pagePoint, redDot, SIGNS, sign } from "./marks";
import { OVERHANG, TONES, type Tone } from "./palette";
import { badge, card, filling, ribbon, trough } from "./surfaces";
import { slicesOf, type TileForm, tile } from "./tile";
import { hub, wheel } from "./wheel";

type Draw = PictureRecipe["draw"];

/** All pictures are packed into one atlas, which every screen uses. */
export const piece = (draw: Draw, slices?: PictureRecipe["slices"]): PictureRecipe => ({
  draw,
  slices,
  trim: true,
  overhang: OVERHANG,
  density: 1.5,
  atlas: "ui",
});

/**
 * Uses `svg` without a margin, so the recipe has no `overhang`. It also names no atlas.
 */
const icon = (name: string, size = 80): PictureRecipe => ({
  draw: () => svg(size, size, emoji(name, size)),
  density: 1.5,
});

/** Nine-slice pictures, each drawn slightly larger than the smallest size at which it is used. */
const PRESSED_FORMS = {
  /** For sizes from 190 x 112: main buttons. */
  button: { width: 220, height: 126, corner: 48, lip: 13, shiny: true },
  /** For sizes from 130 x 72: buttons in rows and cells. */
  pill: { width: 160, height: 84, corner: 32, lip: 8, shiny: true },
  /** For sizes from 56 x 62: buttons with only a symbol or icon. */
  key: { width: 84, height: 84, corner: 28, lip: 6 },
} satisfies Record<string, TileForm>;
/**
 * Its slices are 40, 40, 40 and 53, so a cell needs at least 80 x 93 to keep its borders whole.
 */
const CELL: TileForm = { width: 120, height: 250, corner: 40, lip: 13 };
const PANEL: TileForm = { width: 152, height: 400, corner: 56, lip: 14 };

/**
 * Slices depend on the form alone, so both states of a button stretch alike. For `button` they are
 * 137, 48, 48 and 61: the left one is 48 + 113 * 0.78, rounded up, to include the highlight.
 * Together they need 185 x 109, which fits the smallest size of 190 x 112.
 */
const tiled = (form: TileForm, tone: Tone, pressed = false) => piece(() => tile(form, tone, pressed), slicesOf(form));

/**
 * The keys of `TONES` and `PRESSED_FORMS` become part of the paths, so renaming one renames its
 * pictures. The tone `off` gets no `-down` pictures.
 */
const toned = (Object.keys(TONES) as Tone[]).flatMap((tone) => [
  [`ui/badge-${tone}.png`, piece(() => badge(112, tone))],
  [`ui/cell-${tone}.png`, tiled(CELL, tone)],
  ...Object.entries(PRESSED_FORMS).flatMap(([name, form]) => [
    [`ui/${name}-${tone}.png`, tiled(form, tone)],
    ...(tone === "off" ? [] : [[`ui/${name}-${tone}-down.png`, tiled(form, tone, true)]]),
  ]),
]);

/**
 * The question mark is drawn at 100 and the other signs at 60, so its stroke is 18 wide instead of
 * 10.8.
 */
const signs = Object.entries(SIGNS).map(([name, lines]) => [
  `ui/sign-${name}.png`,
  piece(() => sign(lines, name === "mystery" ? 100 : 60)),
]);

/**
 * The position in this list is the number in the path, from 0 to 11. The first two names are
 * repeated at the end to fill twelve places.
 */
const OTHER_GAMES =
  "tropical-fish racing-car soccer-ball sushi rocket doughnut t-rex bowling castle watermelon tropical-fish racing-car";
const otherGames = OTHER_GAMES.split(" ").map((name, i) => [`texturl/gamebox/gameIcon${i}.png`, icon(name, 96)]);

/**
 * Slices are ordered left, top, right, bottom. Bars have 0 for top and bottom because their ends
 * are rounded over the full height, so they stretch only sideways. Written entries follow the
 * generated ones and would replace any with the same path.
 */
export const interfacePictures: Pictures = {
  ...Object.fromEntries([...toned, ...signs, ...otherGames]),

  "ui/panel.png": tiled(PANEL, "white"),
  "ui/card.png": piece(() => card(64, 64, 28), 28),
  "ui/readout.png": piece(() => trough(80, 56, 28, "deep"), [28, 0, 28, 0]),
  "ui/bar.png": piece(() => trough(60, 38, 19, "deep"), [19, 0, 19, 0]),
  "ui/bar-filling.png": piece(() => filling(60, 38), [19, 0, 19, 0]),
  "ui/bar-short.png": piece(() => filling(60, 38, "short"), [19, 0, 19, 0]),
  "ui/hollow.png": piece(() => trough(84, 234, 34, "pale"), [34, 42, 34, 34]),
  "ui/ribbon.png": piece(() => ribbon(560, 100)),
  "ui/ribbon-won.png": piece(() => ribbon(560, 100, "won")),
  "ui/ribbon-lost.png": piece(() => ribbon(560, 100, "lost")),

  "ui/coin.png": piece(() => coin(72)),
  "ui/film.png": piece(() => film()),
  "ui/dot.png": piece(() => redDot(36)),
  "ui/page-now.png": piece(() => pagePoint(true)),
  "ui/page-other.png": piece(() => pagePoint(false)),
  "ui/trail.png": { draw: () => trail(400, 34) },
  "ui/rays.png": { draw: () => rays(1300), density: 0.5, alone: true },

  "ui/icon-calendar.png": piece(() => calendar(80)),
  "ui/icon-wheel.png": { draw: () => wheel(100, { coins: false }), density: 1.5 },
  "ui/icon-clipboard.png": icon("clipboard"),
  "ui/icon-house.png": icon("house"),
  "ui/hand.png": piece(() => hand(150)),

  "wheel/face.png": { draw: () => wheel(700, { coins: true }), density: 1.5 },
  "wheel/hub.png": piece(() => hub(130)),

  "texturl/finish/gold.png": piece(() => coin(56)),
  "texturl/main/waveline.png": { draw: () => swingLine(72, 988), density: 0.5, atlas: "ui" },
  "texturl/menu/open.png": piece(() => trough(160, 60, 30, "mint")),
  "texturl/menu/close.png": piece(() => trough(160, 60, 30, "pale")),
};
