import { type Markup, svg } from "#art/kit";
import type { PictureRecipe } from "#art/recipe";
import { at } from "../kit";

/** Room below the ground line, for shadows and shores. */
const FOOT = 72;

/** What stands on 0, 0 of its drawing, in a picture of its own that is this wide, and this high above the ground. */
export const standing = (width: number, height: number, draw: () => Markup, scale = 1): PictureRecipe => ({
  draw: () => svg(width, height + FOOT, at(width / 2, height, draw(), 0, scale)),
  density: 1.5,
  quality: 84,
  trim: true,
  late: true,
});

/** What hangs from the middle of its upper edge. */
export const hanging = (width: number, height: number, draw: () => Markup): PictureRecipe => ({
  draw: () => svg(width, height, at(width / 2, 0, draw())),
  density: 1.5,
  late: true,
});
