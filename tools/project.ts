import { existsSync, readdirSync } from "node:fs";
import { join, resolve } from "node:path";

export const ROOT = resolve(import.meta.dirname, "..");

/** The owner of the bundles for the engine's tiles and browser tests, used like the name of a game. */
export const GALLERY = "gallery";

export const gameFolders = (): string[] => readdirSync(ROOT).filter((name) => /^game_[a-z]$/.test(name));

/** All games that have a page. */
export const games = (): string[] => gameFolders().filter((game) => existsSync(join(ROOT, game, "index.html")));

export const owners = (): string[] => [...gameFolders(), GALLERY];

export const folderOf = (owner: string): string => (owner === GALLERY ? "tools/gallery" : owner);

export const ownerOf = (file: string): string => /^game_[a-z]\b/.exec(file)?.[0] ?? GALLERY;

export const madeFolder = (owner: string): string => join(ROOT, ".made", owner);

/** Paths of all files below a folder, relative to the project's root. */
export function filesIn(folder: string): string[] {
  if (!existsSync(join(ROOT, folder))) return [];
  return readdirSync(join(ROOT, folder), { withFileTypes: true })
    .flatMap((entry) => (entry.isDirectory() ? filesIn(`${folder}/${entry.name}`) : `${folder}/${entry.name}`))
    .sort();
}
