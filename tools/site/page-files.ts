import { existsSync, mkdirSync, writeFileSync } from "node:fs";
import { dirname, extname, join } from "node:path";
import { pathToFileURL } from "node:url";
import type { Plugin } from "vite";
import { gameFolders, ROOT } from "../project.ts";
import { sendBytes } from "./serve.ts";

/** The default export of a game's "page-files.ts": text files that are served next to its page, by path. */
type PageFiles = Record<string, string>;

const moduleOf = (game: string) => join(ROOT, game, "page-files.ts");

const gamesWithFiles = () => gameFolders().filter((game) => existsSync(moduleOf(game)));

export function pageFiles(): Plugin {
  return {
    name: "page-files",
    configureServer(server) {
      for (const game of gamesWithFiles())
        server.middlewares.use(`/${game}/`, async (request, response, next) => {
          const path = decodeURI(request.url!.split("?")[0]).slice(1);
          if (extname(path) !== ".json") return next();
          const files: PageFiles = (await server.ssrLoadModule(moduleOf(game))).default;
          if (!Object.hasOwn(files, path)) return next();
          return sendBytes(Buffer.from(files[path]), extname(path), request, response);
        });
    },
  };
}

export async function writePageFiles(game: string, site: string): Promise<void> {
  if (!existsSync(moduleOf(game))) return;
  const files: PageFiles = (await import(pathToFileURL(moduleOf(game)).href)).default;
  for (const [path, text] of Object.entries(files)) {
    const file = join(site, game, path);
    mkdirSync(dirname(file), { recursive: true });
    writeFileSync(file, text);
  }
}
