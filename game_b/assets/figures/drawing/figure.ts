import { drawAnimal } from "./animal";
import { drawPerson } from "./person";
import type { FigureDrawing, FigureRecipe } from "./recipe";

/** All pieces of a figure; those that a skin changes stand beside the common ones as "piece@skin". */
export function drawFigure({ skins = {}, ...recipe }: FigureRecipe): FigureDrawing {
  const { pieces, rig } = drawOne(recipe as FigureRecipe);
  const all = { ...pieces };
  for (const [skin, changes] of Object.entries(skins))
    for (const [name, piece] of Object.entries(drawOne({ ...recipe, ...changes } as FigureRecipe).pieces))
      if (piece.art !== pieces[name]?.art) all[`${name}@${skin}`] = piece;
  return { pieces: all, rig };
}

const drawOne = (recipe: FigureRecipe) => (recipe.role === "person" ? drawPerson(recipe) : drawAnimal(recipe));
