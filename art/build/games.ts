import { existsSync } from "node:fs";
import { join } from "node:path";
import { namesIn } from "./disk";

export const RECIPE_FILES = ["pictures.ts", "sounds.ts", "files.ts"];

export interface Game {
  name: string;
  assets: string;
  made: string;
  /** The folders whose texts it may show. */
  sources: string[];
}

export interface BundleFolder {
  name: string;
  /** As in "game_a/kelto". */
  title: string;
  source: string;
  made: string;
}

/** Those named, or all. */
export function findGames(names: string[]): Game[] {
  const all = namesIn(".")
    .filter((name) => name.startsWith("game_"))
    .map((name) => game(name, name, [name]));
  all.push(game("gallery", join("tools", "gallery"), ["engine", "tools"]));
  const unknown = names.find((name) => !all.some((game) => game.name === name));
  if (unknown) throw new Error(`There is no game "${unknown}"`);
  return all.filter(({ name, assets }) => existsSync(assets) && (names.length === 0 || names.includes(name)));
}

function game(name: string, folder: string, sources: string[]): Game {
  return { name, assets: join(folder, "assets"), made: join(".made", name), sources };
}

export function bundlesOf({ name: game, assets, made }: Game): BundleFolder[] {
  return namesIn(assets)
    .filter((name) => ["bundle.ts", ...RECIPE_FILES].some((file) => existsSync(join(assets, name, file))))
    .map((name) => ({ name, title: `${game}/${name}`, source: join(assets, name), made: join(made, name) }));
}

/** By their titles, as in "game_a/kelto". */
export function findBundles(titles: string[]): BundleFolder[] {
  return titles.map((title) => {
    const [game] = findGames([title.split("/")[0]]);
    const bundle = bundlesOf(game).find((bundle) => bundle.title === title);
    if (!bundle) throw new Error(`There is no bundle "${title}"`);
    return bundle;
  });
}
