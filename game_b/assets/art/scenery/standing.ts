import { type Markup, svg } from "#art/kit";
import type { PictureRecipe } from "#art/recipe";
import { at } from "../kit";

/** Space below the ground line, for shadows and shores. */
const FOOT = 72;

/** The recipe for a separate picture of something that stands on 0, 0. `height` is measured from the ground. */
export const standing = (width: number, height: number, draw: () => Markup, scale = 1): PictureRecipe => ({
  draw: () => svg(width, height + FOOT, at(width / 2, height, draw(), 0, scale)),
  density: 1.5,
  quality: 84,
  trim: true,
  late: true,
});

/** The recipe for something that hangs from the middle of its upper edge. */
export const hanging = (width: number, height: number, draw: () => Markup): PictureRecipe => ({
  draw: () => svg(width, height, at(width / 2, 0, draw())),
  density: 1.5,
  late: true,
});
