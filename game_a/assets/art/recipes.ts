import type { PictureRecipe } from "#art/recipe";
import { OVERHANG } from "./materials";
import { renderSolid, type Solid } from "./solids/solid";

/** The recipe of a `drawing`: its box is the thing itself, and its shadow may extend beyond. */
export function piece(draw: PictureRecipe["draw"], slices?: PictureRecipe["slices"]): PictureRecipe {
  return { draw, slices, trim: true, overhang: OVERHANG, density: 1.5 };
}

/** For large pieces of wood or paper: one texture pixel per design pixel is enough for their grain. */
export function largePiece(draw: PictureRecipe["draw"], slices?: PictureRecipe["slices"]): PictureRecipe {
  return { ...piece(draw, slices), density: 1 };
}

export function icon(solid: Solid, size = 80): PictureRecipe {
  return { draw: () => renderSolid(solid, size * 1.5), density: 1.5, trim: true };
}

/** The background of a whole page. Only the part between `top` and `bottom` is stretched. */
export function place(draw: PictureRecipe["draw"], top: number, bottom: number): PictureRecipe {
  return { draw, slices: [0, top, 0, bottom], quality: 86 };
}
