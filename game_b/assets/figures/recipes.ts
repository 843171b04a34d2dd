import { type Piece, pieceSheet } from "#art/pieces";
import type { FileRecipe } from "#art/recipe";
import type { FigureEntry } from "#engine/figures";
import { drawFigure } from "./drawing/figure";
import type { FigureRecipe } from "./drawing/recipe";

/** Texture size for characters who speak and fill a third of the screen. */
const LARGE = 1024;
/** Texture size for characters who are shown from head to foot. */
export const SMALL = 512;

/** The atlas of one figure, as a file of a bundle. */
export const figureSheet = (recipe: FigureRecipe, side = LARGE): FileRecipe => ({
  kind: "figure",
  extension: "webp",
  make: async () => {
    const { pieces, rig } = drawFigure(recipe);
    const drawn = Object.entries(pieces).filter((entry): entry is [string, Piece] => entry[1] !== null);
    const { webp, frames } = await pieceSheet(Object.fromEntries(drawn), side);
    const leftOut = Object.keys(pieces).filter((name) => !pieces[name]);
    const all: FigureEntry["frames"] = { ...Object.fromEntries(leftOut.map((name) => [name, null])), ...frames };
    return {
      bytes: webp,
      entry: { width: side, height: side, mipmaps: true, rig, skins: Object.keys(recipe.skins ?? {}), frames: all },
    };
  },
});
