import { join } from "node:path";
import { deflateSync } from "node:zlib";
import { CACHE, hashOf, writeJson, writeWhole } from "../build/disk";
import { type RecipePlace, recipeAt } from "../build/recipes";
import { rasterise } from "../kit/rasterise";
import type { PictureRecipe, Pixels } from "../recipe";
import { type Area, crop, inkedArea } from "./pixels";
import { decode, encode } from "./webp";

/** A picture that is ready for its sheet. */
export interface Prepared {
  /** The file in the cache that holds the pixels of `kept`, named by their hash. */
  pixels: string;
  width: number;
  height: number;
  kept: Area;
}

export async function preparePicture(place: RecipePlace, baked: string | null, note: string): Promise<void> {
  const recipe = await recipeAt<PictureRecipe>(place);
  const whole = baked ? await decode(baked) : await draw(recipe);
  const { width, height } = whole;
  const kept: Area = recipe.trim ? inkedArea(whole) : [0, 0, width, height];
  const data = crop(whole, kept).data as Uint8Array;
  const pixels = join(CACHE, `${hashOf(data)}.pixels`);
  writeWhole(pixels, deflateSync(data, { level: 1 }));
  writeJson(note, { pixels, width, height, kept } satisfies Prepared);
}

export async function bakePicture(place: RecipePlace, file: string): Promise<void> {
  const recipe = await recipeAt<PictureRecipe>(place);
  writeWhole(file, await encode(await draw(recipe), { quality: 94, ...recipe }));
}

async function draw(recipe: PictureRecipe): Promise<Pixels> {
  const drawing = await recipe.draw();
  if (typeof drawing === "string") return rasterise(drawing, recipe.density);
  const { width, height, data } = drawing;
  if (data.length !== width * height * 4) throw new Error(`${data.length} bytes aren't ${width} x ${height} x 4`);
  return drawing;
}
