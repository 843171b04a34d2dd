/*
 * Loads the recipe files of a bundle and makes a job of each entry. Recipes contain functions,
 * which can't be sent to another process. A job therefore also has a `place`, from which
 * `recipeAt` loads the same recipe again inside a worker.
 */
import { existsSync } from "node:fs";
import { basename, join, resolve } from "node:path";
import { pathToFileURL } from "node:url";
import type { PictureRecipe, Recipe } from "../recipe";
import type { SoundRecipes } from "../sound/recipe";
import { type BundleFolder, RECIPE_FILES } from "./games";
import { soundFiles } from "./sound-files";

/** Tells a worker process where to find the recipe. */
export interface RecipePlace {
  module: string;
  path: string;
}

export interface Job<Kind extends Recipe = Recipe> {
  title: string;
  bundle: BundleFolder;
  place: RecipePlace;
  recipe: Kind;
}

export async function defaultOf<Value>(module: string): Promise<Value> {
  // A relative path would be resolved against this module instead of the working directory, hence
  // the absolute URL.
  const { default: value } = await import(pathToFileURL(resolve(module)).href);
  if (!value) throw new Error(`${module} has no default export`);
  return value;
}

async function recipesIn(module: string): Promise<Record<string, Recipe>> {
  // Sounds are described in a form of their own and converted here, so that jobs and workers see
  // the same file recipes.
  if (basename(module) !== "sounds.ts") return defaultOf(module);
  return soundFiles(await defaultOf<SoundRecipes>(module));
}

export async function recipeAt<Kind extends Recipe>({ module, path }: RecipePlace): Promise<Kind> {
  return (await recipesIn(module))[path] as Kind;
}

export async function jobsOf(bundle: BundleFolder): Promise<Job[]> {
  const modules = RECIPE_FILES.map((file) => join(bundle.source, file)).filter((module) => existsSync(module));
  // One module that can't be loaded rejects the jobs of the whole bundle.
  const contents = await Promise.all(modules.map(recipesIn));
  return modules.flatMap((module, i) =>
    Object.entries(contents[i]).map(([path, recipe]) => ({
      title: `${bundle.title}/${path}`,
      bundle,
      place: { module, path },
      recipe,
    })),
  );
}

export function isPicture(job: Job): job is Job<PictureRecipe> {
  return "draw" in job.recipe;
}
