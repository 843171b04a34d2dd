import { overhung } from "#art/kit";
import type { PictureRecipe, Pictures } from "#art/recipe";
import { plotOf } from "../../art/items/plants";
import { seedSack } from "../../art/items/seed-sack";
import { CROPS } from "./crop-drawings";
import { itemIcons, itemPicture } from "./items";

type Draw = (typeof CROPS)[number];

const plot = (draw: Draw): PictureRecipe => ({
  draw: () => overhung(0, 200, 130, `<g transform="translate(100 70)">`, plotOf(draw()), "</g>"),
  density: 1.5,
  trim: true,
  atlas: "items/plots",
  quality: 80,
});

const each = (folder: string, recipe: (draw: Draw) => PictureRecipe): Pictures =>
  Object.fromEntries(Object.entries(CROPS).map(([crop, draw]) => [`img/${folder}/${crop}`, recipe(draw)]));

/** Each crop; its seeds, a sack with the crop on it; and its ripe plot. */
export const cropIcons: Pictures = {
  ...itemIcons("crops", CROPS),
  ...each("seedIcon", (draw) => itemPicture(() => seedSack(draw()), "seeds")),
  ...each("cropIcon", plot),
};
