import { box, type Markup, svg } from "#art/kit";
import type { PictureRecipe } from "#art/recipe";
import { at } from "../kit";

/** The visible range of a scene 1624 high on the tallest phones (21:9), which extends beyond both ends. */
export const SEEN = { top: -68, foot: 1692 };

export const EVERYWHERE = box(0, SEEN.top, 750, SEEN.foot - SEEN.top);

/**
 * The background of a whole page, 750 wide. It extends beyond its box by the parts that only the tallest phones show.
 */
export const scene = (density: number, draw: () => Markup, height = 1624): PictureRecipe => ({
  draw: () => svg(750, height - 2 * SEEN.top, at(0, -SEEN.top, draw())),
  overhang: [0, -SEEN.top],
  density,
  quality: 82,
  late: true,
});
