import type { PictureRecipe } from "#art/recipe";
import { OVERHANG } from "./materials";
import { renderSolid, type Solid } from "./solids/solid";

/** For a `drawing`: its box is the thing itself, and its shadow hangs over. */
export function piece(draw: PictureRecipe["draw"], slices?: PictureRecipe["slices"]): PictureRecipe {
  return { draw, slices, trim: true, overhang: OVERHANG, density: 1.5 };
}

/** Of wood or paper, whose grain needs no more pixels than the page has. */
export function largePiece(draw: PictureRecipe["draw"], slices?: PictureRecipe["slices"]): PictureRecipe {
  return { ...piece(draw, slices), density: 1 };
}

export function icon(solid: Solid, size = 80): PictureRecipe {
  return { draw: () => renderSolid(solid, size * 1.5), density: 1.5, trim: true };
}

/** A whole page, of which only what lies between `top` and `bottom` stretches. */
export function place(draw: PictureRecipe["draw"], top: number, bottom: number): PictureRecipe {
  return { draw, slices: [0, top, 0, bottom], quality: 86 };
}
