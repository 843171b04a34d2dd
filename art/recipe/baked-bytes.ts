import type { FileRecipe } from "./recipe";

/** For recipes that use a baked file of their bundle. If that hasn't been baked yet, it is created now. */
export async function bakedBytes(bundleFolder: string, path: string, recipe: FileRecipe): Promise<Uint8Array> {
  return (await import("../build/baked")).readBaked(bundleFolder, path, recipe) ?? (await recipe.make()).bytes;
}
