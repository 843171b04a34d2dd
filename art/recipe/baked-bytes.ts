import type { FileRecipe } from "./recipe";

/** For a recipe that is made from a baked file of its bundle. Where that isn't baked yet, it is made on the spot. */
export async function bakedBytes(bundleFolder: string, path: string, recipe: FileRecipe): Promise<Uint8Array> {
  return (await import("../build/baked")).readBaked(bundleFolder, path, recipe) ?? (await recipe.make()).bytes;
}
