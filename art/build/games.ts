/*
 * Finds the games on disk and the folders in them that hold assets. `bundlesOf` leads from a game
 * to its bundles, while `findBundles` goes from a title back through the game in its first part.
 * All paths are relative, so a command has to run in the root of the project.
 */
import { existsSync } from "node:fs";
import { join } from "node:path";
import { namesIn } from "./disk";

export const RECIPE_FILES = ["pictures.ts", "sounds.ts", "files.ts"];

export interface Game {
  name: string;
  assets: string;
  made: string;
  /** Folders with code whose texts the game may show. */
  sources: string[];
}

export interface BundleFolder {
  name: string;
  /** For example "game_a/kelto". */
  title: string;
  source: string;
  made: string;
}

/** The games with these names, or all. */
export function findGames(names: string[]): Game[] {
  const all = namesIn(".")
    .filter((name) => name.startsWith("game_"))
    .map((name) => game(name, name, [name]));
  all.push(game("gallery", join("tools", "gallery"), ["engine", "tools"]));
  // Checked before the filter below: an unknown name is an error, but a game without an assets
  // folder is silently left out.
  const unknown = names.find((name) => !all.some((game) => game.name === name));
  if (unknown) throw new Error(`There is no game "${unknown}"`);
  return all.filter(({ name, assets }) => existsSync(assets) && (names.length === 0 || names.includes(name)));
}

function game(name: string, folder: string, sources: string[]): Game {
  return { name, assets: join(folder, "assets"), made: join(".made", name), sources };
}

export function bundlesOf({ name: game, assets, made }: Game): BundleFolder[] {
  // A folder counts as a bundle if it has `bundle.ts` or at least one file with recipes, so a
  // bundle may have no recipes at all.
  return namesIn(assets)
    .filter((name) => ["bundle.ts", ...RECIPE_FILES].some((file) => existsSync(join(assets, name, file))))
    .map((name) => ({ name, title: `${game}/${name}`, source: join(assets, name), made: join(made, name) }));
}

/** The bundles with these titles, for example "game_a/kelto". */
export function findBundles(titles: string[]): BundleFolder[] {
  return titles.map((title) => {
    const [game] = findGames([title.split("/")[0]]);
    const bundle = bundlesOf(game).find((bundle) => bundle.title === title);
    if (!bundle) throw new Error(`There is no bundle "${title}"`);
    return bundle;
  });
}
