import { createHash } from "node:crypto";
import { existsSync, mkdirSync, readdirSync, readFileSync, renameSync, rmSync, statSync } from "node:fs";
import { join } from "node:path";
import { buildSite, pageOf, TILE_PAGE } from "#tools/site";
import { filesIn, gameFolders, games, ROOT } from "../project";

const KEPT = join(ROOT, ".cache/builds");
const DAY = 24 * 3600 * 1000;

/** Returns the folder of a build of all games. */
export function builtGames(kind: "shipped" | "test"): Promise<string> {
  const sources = ["engine", "tools/driver", "tools/site", ...gamesAndArt()];
  return kept(kind, sources, async (folder) => {
    // Each game is built separately, since shared chunks would contain code that only other games need.
    for (const game of games())
      await buildSite(
        folder,
        { pages: [pageOf(game)], withDriver: kind === "test" },
        { build: { emptyOutDir: false } },
      );
  });
}

/** Returns the folder of a build of all tiles, for the play-throughs that open them. */
export function builtTiles(): Promise<string> {
  const sources = ["engine", "tools", ...gamesAndArt(), ".made/gallery"];
  return kept("tiles", sources, (folder) =>
    buildSite(folder, { pages: [TILE_PAGE], withDriver: true }, { build: { minify: false } }),
  );
}

const gamesAndArt = () => gameFolders().flatMap((game) => [game, `.made/${game}`]);

/** Reuses an existing build if its sources haven't changed. */
async function kept(name: string, sources: string[], build: (folder: string) => Promise<void>): Promise<string> {
  const folder = join(KEPT, `${name}-${fingerprint(sources)}`);
  if (existsSync(folder)) return folder;
  removeOld();
  const unfinished = `${folder}-${process.pid}`;
  mkdirSync(unfinished);
  await build(unfinished);
  if (existsSync(folder)) rmSync(unfinished, { recursive: true });
  else renameSync(unfinished, folder);
  return folder;
}

function fingerprint(sources: string[]): string {
  const settings = Object.entries(process.env).filter(([name]) => /^VITE_(?!USER_NODE_ENV)/.test(name));
  const hash = createHash("sha256").update(JSON.stringify(settings.sort()));
  for (const file of ["package-lock.json", "tools/first-screens.ts", ...sources.flatMap(filesIn)])
    hash.update(file).update(readFileSync(join(ROOT, file)));
  return hash.digest("hex").slice(0, 12);
}

/** Removes only builds older than a day, since a preview may still serve one. */
function removeOld(): void {
  mkdirSync(KEPT, { recursive: true });
  for (const folder of readdirSync(KEPT).map((name) => join(KEPT, name)))
    if (Date.now() - statSync(folder).mtimeMs > DAY) rmSync(folder, { recursive: true, force: true });
}
