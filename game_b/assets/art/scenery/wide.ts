import { type Markup, svg } from "#art/kit";
import type { PictureRecipe } from "#art/recipe";

/** A wide piece of scenery. Blurred or distant ones need a low density. */
export const wide = (width: number, height: number, density: number, draw: () => Markup): PictureRecipe => ({
  draw: () => svg(width, height, draw()),
  density,
  quality: 82,
  late: true,
});
