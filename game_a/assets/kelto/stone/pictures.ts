/*
 * Lists everything from which stones are drawn: three pictures for each shape, repeating tiles for
 * the skin, patches and cracks for the inside, and the crumbs thrown off while scraping. The small
 * helpers give each group its common storage settings. Saved stones depend on the shapes and
 * pieces, so changed arguments would also change stones that players already have.
 */
import type { PictureRecipe, Pictures } from "#art/recipe";
import { STONE_SIZE } from "../../../kelto/stone/size";
import { beams, chip, dust, glint } from "./crumbs";
import { crack, patch } from "./pieces";
import { form, relief, SHAPES, silhouette } from "./shapes";
import { clouds, skinGrain } from "./tiles";

/**
 * Taken from the recipe, since some functions return SVG text, like `chip`, and others pixels,
 * like `dust`.
 */
type Draw = PictureRecipe["draw"];

/**
 * For pictures that are laid side by side, so they must be seamless.
 */
const tile = (draw: Draw, quality = 61): PictureRecipe => ({
  draw,
  quality,
  baked: true,
  repeats: true,
  mipmaps: true,
  fullChroma: true,
});
const piece = (draw: Draw): PictureRecipe => ({ draw, density: 0.8, quality: 100, atlas: "stone/pieces" });
/**
 * The chips pass a density of 2, which gives their 24 units 48 pixels.
 */
const crumb = (draw: Draw, density = 1): PictureRecipe => ({ draw, density, atlas: "stone/crumbs" });

/**
 * The three pictures of a shape share its index, so a shape inserted before others would shift
 * their names.
 */
const shapes = SHAPES.flatMap((shape, index): [string, PictureRecipe][] => [
  [`stone/shape_${index}`, { draw: () => silhouette(shape, STONE_SIZE), baked: true, alone: true, quality: 100 }],
  [`stone/relief_${index}`, { draw: () => relief(shape), baked: true, mipmaps: true, fullChroma: true, quality: 84 }],
  [`stone/form_${index}`, { draw: () => form(shape), baked: true, mipmaps: true, exact: true }],
]);

/**
 * The argument of `chip` is its seed, so each number yields the same splinter every time.
 */
export const stonePictures: Pictures = {
  ...Object.fromEntries(shapes),

  "stone/sand": tile(() => skinGrain(3, { sand: 0.011, pits: 0.01, swell: 0.004 })),
  "stone/pitted": tile(() => skinGrain(14, { sand: 0.008, pits: 0.026, swell: 0.008 })),
  "stone/wax": tile(() => skinGrain(25, { sand: 0.0025, pits: 0.005, swell: 0.014 })),
  "stone/clouds": tile(() => clouds(), 86),

  "stone/seed_plain": piece(() => patch(61, 1.3, 1)),
  "stone/seed_nuo_1": piece(() => patch(12, 1.25, 1.2)),
  "stone/seed_nuo_2": piece(() => patch(43, 1.5, 1.1)),
  "stone/seed_boli": piece(() => patch(24, 1.3, 1.1)),
  "stone/se_1": piece(() => patch(5, 1.6, 1.5)),
  "stone/se_2": piece(() => patch(36, 1.2, 1.5)),
  "stone/se_3": piece(() => patch(47, 2.2, 1.6)),
  "stone/se_4": piece(() => patch(58, 1.4, 1.6)),
  "stone/crack_shallow_1": piece(() => crack(9, 0.026, 2)),
  "stone/crack_shallow_2": piece(() => crack(20, 0.024, 3)),
  "stone/crack_shallow_3": piece(() => crack(31, 0.028, 1)),
  "stone/crack_shallow_4": piece(() => crack(42, 0.024, 2)),
  "stone/crack_deep_1": piece(() => crack(13, 0.036, 3)),
  "stone/crack_deep_2": piece(() => crack(24, 0.04, 2)),
  "stone/crack_deep_3": piece(() => crack(35, 0.036, 4)),
  "stone/crack_deep_4": piece(() => crack(46, 0.042, 1)),

  "stone/chip_1": crumb(() => chip(1), 2),
  "stone/chip_2": crumb(() => chip(2), 2),
  "stone/chip_3": crumb(() => chip(3), 2),
  "stone/chip_4": crumb(() => chip(4), 2),
  "stone/dust": crumb(() => dust()),
  "stone/glint": crumb(() => glint()),
  "stone/beams": { draw: () => beams(), alone: true },
};
