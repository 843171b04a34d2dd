import { existsSync, readdirSync } from "node:fs";
import { join, resolve } from "node:path";

export const ROOT = resolve(import.meta.dirname, "..");

/** Owns the bundles of the engine's tiles and browser tests, as a game owns its own. */
export const GALLERY = "gallery";

export const gameFolders = (): string[] => readdirSync(ROOT).filter((name) => /^game_[a-z]$/.test(name));

/** The games that have a page. */
export const games = (): string[] => gameFolders().filter((game) => existsSync(join(ROOT, game, "index.html")));

export const owners = (): string[] => [...gameFolders(), GALLERY];

export const folderOf = (owner: string): string => (owner === GALLERY ? "tools/gallery" : owner);

export const ownerOf = (file: string): string => /^game_[a-z]\b/.exec(file)?.[0] ?? GALLERY;

export const madeFolder = (owner: string): string => join(ROOT, ".made", owner);

/** All files below a folder of the project, by their paths from its root. */
export function filesIn(folder: string): string[] {
  if (!existsSync(join(ROOT, folder))) return [];
  return readdirSync(join(ROOT, folder), { withFileTypes: true })
    .flatMap((entry) => (entry.isDirectory() ? filesIn(`${folder}/${entry.name}`) : `${folder}/${entry.name}`))
    .sort();
}
