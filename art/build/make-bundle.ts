/*
 * Turns the recipes of a bundle into served files and a catalog that lists them. Pictures and
 * other files are made side by side, then merged into one catalog by kind. The new catalog is
 * written before files that it doesn't mention are deleted, so the old ones stay until nothing
 * refers to them.
 */
import { existsSync, readFileSync } from "node:fs";
import { join } from "node:path";
import type { Catalog } from "#engine/assets";
import { makePictures } from "../pictures/make-pictures";
import type { FileRecipe } from "../recipe";
import { bakedFile } from "./baked";
import { CACHE, hashOf, readJson, removeAllBut, servedName, writeJson, writeWhole } from "./disk";
import { fingerprint } from "./fingerprint";
import type { BundleFolder } from "./games";
import { progress } from "./progress";
import { isPicture, type Job, jobsOf } from "./recipes";
import { workers } from "./workers";

const CATALOG = "catalog.json";

/** Broken assets are left out of the catalog. If the recipes can't be read at all, the previous catalog is kept. */
export async function makeBundle(bundle: BundleFolder): Promise<void> {
  // `fail` returns null, which tells unreadable recipes from an empty list.
  const jobs = await jobsOf(bundle).catch((error) => progress.fail(bundle.title, error));
  if (!jobs && existsSync(join(bundle.made, CATALOG))) return;
  const catalog = await makeCatalog(bundle, jobs ?? []);
  writeJson(join(bundle.made, CATALOG), catalog);
  const entries = Object.values(catalog).flatMap((kind) => Object.values(kind!) as { file?: string }[]);
  removeAllBut(bundle.made, [CATALOG, ...entries.flatMap(({ file }) => file ?? [])]);
}

async function makeCatalog(bundle: BundleFolder, jobs: Job[]): Promise<Catalog> {
  const files = jobs.filter((job) => !isPicture(job)) as Job<FileRecipe>[];
  const [catalog, ...entries] = await Promise.all([
    makePictures(bundle, jobs.filter(isPicture)),
    ...files.map((job) => makeFile(job).catch((error) => progress.fail(job.title, error))),
  ]);
  files.forEach(({ recipe, place }, i) => {
    if (entries[i]) catalog[recipe.kind] = { ...catalog[recipe.kind], [place.path]: entries[i] };
  });
  return catalog;
}

async function makeFile(job: Job<FileRecipe>): Promise<object> {
  const { recipe, place, bundle, title } = job;
  // The cached file is named after everything that affects it. That includes the series, since a
  // sound effect depends on the others that share its random numbers.
  const source = recipe.baked
    ? bakedFile(job)
    : join(CACHE, `${fingerprint([recipe.make, recipe.series])}.${recipe.extension}`);
  // Applies only to cached files, as `bakedFile` returns an existing file or throws. A job without
  // a series is its own key and can run beside all others.
  if (!existsSync(source)) await workers.runIn(recipe.series ?? job, title, "makeFile", place, source);
  const bytes = readFileSync(source);
  const file = servedName(place.path, hashOf(bytes), recipe.extension);
  // The name contains the hash of the bytes, so an existing file already has this content.
  if (!existsSync(join(bundle.made, file))) writeWhole(join(bundle.made, file), bytes);
  return { file, ...readJson<object>(`${source}.json`) };
}
