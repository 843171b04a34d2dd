import { readFileSync } from "node:fs";
import { join } from "node:path";
import type { Plugin } from "vite";
import { filesIn, folderOf, gameFolders, ownerOf, owners, ROOT } from "../project.ts";

const NAME = "virtual:library";
const ID = `\0${NAME}`;

/**
 * A virtual module that lists all tile files and bundles; with `tileFile`, only that file and the bundles that it uses.
 */
export function library(tileFile?: string): Plugin {
  return {
    name: "library",
    resolveId: (id) => (id === NAME ? ID : undefined),
    load: (id) => (id === ID ? source(tileFile) : undefined),
    configureServer({ watcher, environments: { client } }) {
      const forget = () => {
        const module = client.moduleGraph.getModuleById(ID);
        if (module) client.moduleGraph.invalidateModule(module);
      };
      watcher.on("add", forget).on("unlink", forget);
    },
  };
}

function source(tileFile?: string): string {
  const tileFiles = tileFile ? [tileFile] : allTileFiles();
  const shelves = (tileFile ? ownersSeenBy(tileFile) : owners()).map((owner) => `${owner}: ${bundlesOf(owner)}`);
  const folders = owners().map((owner) => [owner, bundleFoldersOf(owner)]);
  return `export const bundleFolders = ${JSON.stringify(Object.fromEntries(folders))};
export const tileFiles = ${importers(tileFiles, (file) => file)};
export const bundles = { ${shelves.join(", ")} };`;
}

export function allTileFiles(): string[] {
  return ["engine", "tools", ...gameFolders()].flatMap(filesIn).filter((file) => file.endsWith(".tile.ts"));
}

/** The file's own game, and others that it names in an option. The gallery's viewers get theirs from the URL. */
export function ownersSeenBy(tileFile: string): string[] {
  if (tileFile.endsWith("gallery/viewers.tile.ts")) return owners();
  const code = readFileSync(join(ROOT, tileFile), "utf8");
  return owners().filter((owner) => owner === ownerOf(tileFile) || code.includes(`owner: "${owner}"`));
}

/** Also returns bundles that have only recipes so far. */
function bundleFoldersOf(owner: string): string[] {
  const files = filesIn(`${folderOf(owner)}/assets`);
  return [...new Set(files.flatMap((file) => /\/assets\/([^/]+)\/(pictures|sounds)\.ts$/.exec(file)?.[1] ?? []))];
}

function bundlesOf(owner: string): string {
  const files = filesIn(`${folderOf(owner)}/assets`).filter((file) => /\/assets\/[^/]+\/bundle\.ts$/.test(file));
  return importers(files, (file) => file.split("/").at(-2)!);
}

function importers(files: string[], keyOf: (file: string) => string): string {
  return `{ ${files.map((file) => `"${keyOf(file)}": () => import("/${file}")`).join(", ")} }`;
}
