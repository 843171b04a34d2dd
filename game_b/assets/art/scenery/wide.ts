import { type Markup, svg } from "#art/kit";
import type { PictureRecipe } from "#art/recipe";

/** A stretch of scenery. What is soft or far needs few pixels. */
export const wide = (width: number, height: number, density: number, draw: () => Markup): PictureRecipe => ({
  draw: () => svg(width, height, draw()),
  density,
  quality: 82,
  late: true,
});
