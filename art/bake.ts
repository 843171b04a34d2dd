// npm run bake [game_x/bundle/start-of-path…]: bakes the costly recipes that have changed. Commit what it writes.
import { existsSync, rmSync } from "node:fs";
import { join } from "node:path";
import { bakedBefore, bakedFolder, bakedName } from "./build/baked";
import { removeAllBut } from "./build/disk";
import { type BundleFolder, bundlesOf, findGames } from "./build/games";
import { progress } from "./build/progress";
import { isPicture, type Job, jobsOf } from "./build/recipes";
import { workers } from "./build/workers";

const asked = process.argv.slice(2);
/**
 * No arguments ask for everything. Otherwise a title matches if it begins with one of them, so
 * `game_a/kelto/ic` asks for all paths of that bundle that begin with "ic".
 */
const isAsked = (title: string) => asked.length === 0 || asked.some((start) => title.startsWith(start));

async function bake(job: Job): Promise<void> {
  const folder = bakedFolder(job.bundle);
  const name = bakedName(job);
  // The name contains the hash of the recipe, so an existing file is up to date.
  if (existsSync(join(folder, name))) return;
  await workers.run(job.title, isPicture(job) ? "bakePicture" : "makeFile", job.place, join(folder, name));
  // Older versions go only after the new file is written: if baking fails, `bakedFile` still has
  // one to fall back on. The prefix test also spares the `.json` file that `makeFile` may write
  // next to it.
  for (const older of bakedBefore(job)) if (!older.startsWith(name)) rmSync(join(folder, older), { force: true });
}

async function bakeBundle(bundle: BundleFolder): Promise<void> {
  const jobs = (await jobsOf(bundle)).filter(({ recipe }) => recipe.baked);
  // Files without a recipe are removed only if the whole bundle is asked for.
  if (isAsked(bundle.title)) removeAllBut(bakedFolder(bundle), jobs.flatMap(bakedBefore));
  const due = jobs.filter(({ title }) => isAsked(title));
  await Promise.all(due.map((job) => bake(job).catch((error) => progress.fail(job.title, error))));
}

const bundles = findGames(asked.map((start) => start.split("/")[0])).flatMap(bundlesOf);
await Promise.all(bundles.map((bundle) => bakeBundle(bundle).catch((error) => progress.fail(bundle.title, error))));
// Open channels to idle workers would keep this process alive.
workers.dismiss();
progress.end("bake");
