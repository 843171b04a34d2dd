import { type Markup, overhung } from "#art/kit";
import type { PictureRecipe } from "#art/recipe";

/** Maximum extent of outlines and shadows beyond a piece's box. */
const OVERHANG = 36;

/** The recipe for an element of the interface. `slices` are the borders that aren't stretched. */
export function piece(
  width: number,
  height: number,
  draw: () => Markup,
  slices?: PictureRecipe["slices"],
): PictureRecipe {
  return { draw: () => overhung(OVERHANG, width, height, draw()), slices, trim: true, overhang: OVERHANG, density: 2 };
}

/** The recipe for a thing of this size, centred at 0, 0. */
export function thing(width: number, height: number, draw: () => Markup): PictureRecipe {
  const middle = `translate(${width / 2} ${height / 2})`;
  return piece(width, height, () => [`<g transform="${middle}">`, draw(), "</g>"]);
}
