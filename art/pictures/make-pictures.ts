/*
 * Turns picture recipes into sheet files and a catalog that tells where each picture lies.
 * Pictures are prepared first, because the size that is kept of each decides how they are arranged
 * on sheets. Then the sheets are written, and the catalog is filled from those that succeeded.
 * Prepared pictures and sheets are stored under names derived from their input, so unchanged ones
 * are reused. A failure is reported and leaves out only the picture or sheet concerned.
 */
import { existsSync, readFileSync } from "node:fs";
import { join, posix } from "node:path";
import type { Catalog, PictureEntry } from "#engine/assets";
import { bakedFile } from "../build/baked";
import { CACHE, hashOf, readJson, servedName, writeWhole } from "../build/disk";
import { fingerprint } from "../build/fingerprint";
import type { BundleFolder } from "../build/games";
import { progress } from "../build/progress";
import type { Job } from "../build/recipes";
import { workers } from "../build/workers";
import type { PictureRecipe } from "../recipe";
import { BORDER, fitsAtlas, type Page, pack } from "./pack";
import type { Area } from "./pixels";
import type { Prepared } from "./prepare";
import type { SheetPlan } from "./sheet";

/** Part of the cache key: all pictures are made again if this code changes. */
const TOOLS = hashOf(
  ...["prepare.ts", "pixels.ts", "sheet.ts", "webp.ts", "../kit/rasterise.ts"].map((file) =>
    readFileSync(new URL(file, import.meta.url)),
  ),
);

/** Its width and height are those in the atlas. */
interface Picture {
  path: string;
  recipe: PictureRecipe;
  prepared: Prepared;
  baked: string | null;
  width: number;
  height: number;
}

interface Sheet extends Page<Picture> {
  name: string;
  border: number;
}

export async function makePictures(bundle: BundleFolder, jobs: Job<PictureRecipe>[]): Promise<Catalog> {
  const pictures = await Promise.all(jobs.map((job) => prepare(job).catch((error) => progress.fail(job.title, error))));
  const sheets = arrange(pictures.filter((picture) => picture !== null));
  const files = await Promise.all(
    sheets.map((sheet) => write(bundle, sheet).catch((error) => progress.fail(`${bundle.title}/${sheet.name}`, error))),
  );
  const catalog: Catalog = { sheet: {}, picture: {} };
  sheets.forEach(({ name, width, height, places }, i) => {
    if (!files[i]) return;
    // The first picture can speak for the whole sheet: `arrange` gives repeating, mipmapped and
    // exact pictures a sheet of their own, and never mixes late pictures with others.
    const { repeats, mipmaps, exact, late } = places[0].item.recipe;
    catalog.sheet![name] = { file: files[i], width, height, repeats, mipmaps, exact, late };
    for (const { item, rect } of places) catalog.picture![item.path] = entryOf(item, name, rect);
  });
  return catalog;
}

async function prepare(job: Job<PictureRecipe>): Promise<Picture> {
  const { recipe, place, title } = job;
  const baked = recipe.baked ? bakedFile(job) : null;
  const source = baked ? readFileSync(baked) : recipe.draw;
  // Of the recipe's settings, only density and trim are in this key. Quality or atlas can change
  // without preparing the picture again, but a setting that affects the preparation must be added
  // here.
  const note = join(CACHE, `${fingerprint([TOOLS, source, recipe.density, recipe.trim])}.json`);
  if (!existsSync(note)) await workers.run(title, "preparePicture", place, baked, note);
  const prepared = readJson<Prepared>(note)!;
  return { path: place.path, recipe, prepared, baked, width: prepared.kept[2], height: prepared.kept[3] };
}

function arrange(pictures: Picture[]): Sheet[] {
  const sheets: Sheet[] = [];
  const atlases = new Map<string, Picture[]>();
  for (const item of pictures) {
    const { path, width, height, recipe } = item;
    // These settings apply to a whole sheet, so such a picture can't share one. It fills its sheet
    // without a border.
    if (recipe.alone || recipe.repeats || recipe.mipmaps || recipe.exact || !fitsAtlas(item)) {
      sheets.push({ name: path, width, height, border: 0, places: [{ item, rect: [0, 0, width, height] }] });
    } else {
      // A late picture "cars/red" goes to "cars/late", others in that folder to "cars", unless the
      // recipe names an atlas.
      const atlas = (recipe.atlas ?? posix.dirname(path)) + (recipe.late ? "/late" : "");
      atlases.set(atlas, [...(atlases.get(atlas) ?? []), item]);
    }
  }
  for (const [atlas, items] of atlases) {
    sheets.push(...pack(items).map((page, i) => ({ ...page, name: `${atlas}/atlas-${i}`, border: BORDER })));
  }
  return sheets;
}

/** Returns the file's name. */
async function write(bundle: BundleFolder, { name, width, height, border, places }: Sheet): Promise<string> {
  const { baked, recipe } = places[0].item;
  // Pictures on a page are encoded together, so the most demanding one sets the quality for all.
  const quality = Math.max(...places.map(({ item }) => item.recipe.quality ?? 90));
  const pictures = places.map(({ item, rect }) => ({ pixels: item.prepared.pixels, rect }));
  const plan: SheetPlan = {
    width,
    height,
    border,
    pictures,
    quality,
    exact: recipe.exact,
    fullChroma: recipe.fullChroma,
  };
  // The hash covers the whole plan, including positions and quality, so a file that exists under
  // this name is already up to date.
  const file = servedName(name, hashOf(TOOLS, JSON.stringify(plan)), recipe.fullChroma ? "jpg" : "webp");
  const target = join(bundle.made, file);
  if (existsSync(target)) return file;
  // An untrimmed baked picture on its own sheet is copied byte for byte, which avoids a second
  // lossy encoding.
  if (baked && border === 0 && !recipe.trim) writeWhole(target, readFileSync(baked));
  else await workers.run(`${bundle.title}/${name}`, "writeSheet", plan, target);
  return file;
}

function entryOf({ recipe, prepared }: Picture, sheet: string, rect: Area): PictureEntry {
  const { density = 1, overhang = 0, slices } = recipe;
  const { width, height, kept } = prepared;
  const [x, y] = (typeof overhang === "number" ? [overhang, overhang] : overhang).map((over) => over * density);
  // Positions in `trim` are relative to the box without overhang. With density 2 and overhang 10,
  // `x` is 20: a kept area that starts at 6 gets -14, and a width of 240 becomes 200.
  const isWhole = x === 0 && y === 0 && kept[2] === width && kept[3] === height;
  return {
    sheet,
    rect,
    density,
    trim: isWhole ? undefined : [kept[0] - x, kept[1] - y, width - 2 * x, height - 2 * y],
    slices: typeof slices === "number" ? [slices, slices, slices, slices] : slices,
  };
}
