import { createHash } from "node:crypto";
import { existsSync, mkdirSync, readdirSync, readFileSync, renameSync, rmSync, statSync } from "node:fs";
import { join } from "node:path";
import { buildSite, pageOf } from "#tools/site";
import { filesIn, gameFolders, games, ROOT } from "../project";

const KEPT = join(ROOT, ".cache/builds");
const DAY = 24 * 3600 * 1000;

/** The folder of a build of all games. One that is still good isn't made again. */
export async function builtGames(kind: "shipped" | "test"): Promise<string> {
  const folder = join(KEPT, `${kind}-${fingerprint()}`);
  if (existsSync(folder)) return folder;
  removeOld();
  const unfinished = `${folder}-${process.pid}`;
  mkdirSync(unfinished);
  // Each by itself: code that games share would bring every one of them what only the others use.
  for (const game of games())
    await buildSite(
      unfinished,
      { pages: [pageOf(game)], withDriver: kind === "test" },
      { build: { emptyOutDir: false } },
    );
  if (existsSync(folder)) rmSync(unfinished, { recursive: true });
  else renameSync(unfinished, folder);
  return folder;
}

function fingerprint(): string {
  const folders = ["engine", "tools/driver", "tools/site", ...gameFolders().flatMap((game) => [game, `.made/${game}`])];
  const hash = createHash("sha256");
  for (const file of ["package-lock.json", "tools/first-screens.ts", ...folders.flatMap(filesIn)])
    hash.update(file).update(readFileSync(join(ROOT, file)));
  return hash.digest("hex").slice(0, 12);
}

/** Not all but the newest: a preview may still be serving another. */
function removeOld(): void {
  mkdirSync(KEPT, { recursive: true });
  for (const folder of readdirSync(KEPT).map((name) => join(KEPT, name)))
    if (Date.now() - statSync(folder).mtimeMs > DAY) rmSync(folder, { recursive: true, force: true });
}
