import type { PictureRecipe, Pictures } from "#art/recipe";
import { plotOf, plotPicture } from "../../art/items/plants";
import { seedSack } from "../../art/items/seed-sack";
import { CROPS } from "./crop-drawings";
import { itemIcons, itemPicture } from "./items";

type Draw = (typeof CROPS)[number];

const plot = (draw: Draw): PictureRecipe => ({ ...plotPicture(() => plotOf(draw())), atlas: "items/plots" });

const each = (folder: string, recipe: (draw: Draw) => PictureRecipe): Pictures =>
  Object.fromEntries(Object.entries(CROPS).map(([crop, draw]) => [`img/${folder}/${crop}`, recipe(draw)]));

/** For each crop: its icon, a sack of its seeds, and six plants in a plot. */
export const cropIcons: Pictures = {
  ...itemIcons("crops", CROPS),
  ...each("seedIcon", (draw) => itemPicture(() => seedSack(draw()), "seeds")),
  ...each("cropIcon", plot),
};
