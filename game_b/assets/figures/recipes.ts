import { pieceSheet } from "#art/pieces";
import type { FileRecipe } from "#art/recipe";
import { drawFigure } from "./drawing/figure";
import type { FigureRecipe } from "./drawing/recipe";

/** Enough for somebody who speaks, and fills a third of the screen. */
const LARGE = 1024;
/** Enough for those who are seen from head to foot. */
export const SMALL = 512;

/** The sheet of one figure, as a file of a bundle. */
export const figureSheet = (recipe: FigureRecipe, side = LARGE): FileRecipe => ({
  kind: "figure",
  extension: "webp",
  make: async () => {
    const { pieces, rig } = drawFigure(recipe);
    const { webp, frames } = await pieceSheet(pieces, side);
    return { bytes: webp, entry: { width: side, height: side, mipmaps: true, rig, frames } };
  },
});
