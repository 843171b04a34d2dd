import { existsSync, readFileSync } from "node:fs";
import { join } from "node:path";
import type { Recipe } from "../recipe";
import { namesIn } from "./disk";
import { fingerprint } from "./fingerprint";
import type { BundleFolder } from "./games";
import { progress } from "./progress";
import type { Job } from "./recipes";

export const bakedFolder = (bundle: BundleFolder) => join(bundle.source, "baked");

type Named = { place: { path: string }; recipe: Recipe };

const stemOf = ({ place }: Named) => place.path.replace(/\.png$/, "").replaceAll("/", ".");

/**
 * Its path, followed by the hash of its recipe. Changes of the engine don't affect the hash, so they never require
 * baking.
 */
export function bakedName(job: Named): string {
  const { recipe } = job;
  const matters = "draw" in recipe ? [recipe.draw, recipe.density, recipe.exact, recipe.quality] : [recipe.make];
  const extension = "draw" in recipe ? (recipe.fullChroma ? "jpg" : "webp") : recipe.extension;
  return `${stemOf(job)}@${fingerprint(matters, { withEngine: false })}.${extension}`;
}

/** All baked files for this path, also those of older versions of the recipe. */
export function bakedBefore(job: Job): string[] {
  return namesIn(bakedFolder(job.bundle)).filter((name) => name.startsWith(`${stemOf(job)}@`));
}

/**
 * If a baked file is older than its recipe, this reports a failure, but the old file is used until it is baked again.
 */
export function bakedFile(job: Job): string {
  const folder = bakedFolder(job.bundle);
  const file = join(folder, bakedName(job));
  if (existsSync(file)) return file;
  const [older] = bakedBefore(job);
  const advice = `npm run bake ${job.title}`;
  if (!older) throw new Error(`not baked yet: ${advice}`);
  progress.fail(job.title, `its recipe has changed since it was baked: ${advice}`);
  return join(folder, older);
}

/** Null if this version of the recipe hasn't been baked. */
export function readBaked(bundleFolder: string, path: string, recipe: Recipe): Uint8Array | null {
  const file = join(bundleFolder, "baked", bakedName({ place: { path }, recipe }));
  return existsSync(file) ? readFileSync(file) : null;
}
