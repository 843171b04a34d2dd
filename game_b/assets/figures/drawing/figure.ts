import { drawAnimal } from "./animal";
import { drawPerson } from "./person";
import type { FigureDrawing, FigureRecipe } from "./recipe";

/** Draws all pieces of a figure. If a piece is different or missing in a skin, there is an additional "piece@skin". */
export function drawFigure({ skins = {}, ...recipe }: FigureRecipe): FigureDrawing {
  const { pieces, rig } = drawOne(recipe as FigureRecipe);
  const all: FigureDrawing["pieces"] = { ...pieces };
  for (const [skin, changes] of Object.entries(skins)) {
    const { pieces: own } = drawOne({ ...recipe, ...changes } as FigureRecipe);
    for (const name of new Set([...Object.keys(pieces), ...Object.keys(own)]))
      if (own[name]?.art !== pieces[name]?.art) all[`${name}@${skin}`] = own[name] ?? null;
  }
  return { pieces: all, rig };
}

const drawOne = (recipe: FigureRecipe) => (recipe.role === "person" ? drawPerson(recipe) : drawAnimal(recipe));
