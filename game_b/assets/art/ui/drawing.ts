import { type Markup, overhung } from "#art/kit";
import type { PictureRecipe } from "#art/recipe";

/** Outlines and shadows hang over a piece's box by no more than this. */
const OVERHANG = 36;

/** A piece of the screen, drawn in its box. `slices` are the borders that don't stretch. */
export function piece(
  width: number,
  height: number,
  draw: () => Markup,
  slices?: PictureRecipe["slices"],
): PictureRecipe {
  return { draw: () => overhung(OVERHANG, width, height, draw()), slices, trim: true, overhang: OVERHANG, density: 2 };
}

/** A thing round 0, 0 that is so large. */
export function thing(width: number, height: number, draw: () => Markup): PictureRecipe {
  const middle = `translate(${width / 2} ${height / 2})`;
  return piece(width, height, () => [`<g transform="${middle}">`, draw(), "</g>"]);
}
