import { readFileSync } from "node:fs";
import { join } from "node:path";
import { filesIn, ROOT } from "../../tools/project";
import type { Game } from "./game";

const codes = new Map<string, string>();

function codeOf(game: string): string {
  const files = () => filesIn(game).filter((file) => /(?<!\.test)\.ts$/.test(file));
  if (!codes.has(game))
    codes.set(
      game,
      files()
        .map((file) => readFileSync(join(ROOT, file), "utf8"))
        .join("\n"),
    );
  return codes.get(game)!;
}

/**
 * Whether an element is visible. Elements that are closed may not exist at all, so the names are also searched in the
 * game's code: otherwise a test for "isn't shown" would still pass after they were renamed. Numbers at their ends are
 * ignored, since they may be generated.
 */
export async function shows(game: Game, path: string): Promise<boolean> {
  const found = await game.find(path);
  if (found) return found.visible;
  const [owner] = /game_[a-z]/.exec(game.page.url())!;
  const unknown = path.split("/").find((step) => {
    const [name] = /^\D*/.exec(step.replace(/\[\d+\]$/, ""))!;
    return !new RegExp(`\\b${name}(\\b|\\$|\\d)`).test(codeOf(owner));
  });
  if (unknown) throw new Error(`Nothing in ${owner} is called "${unknown}"`);
  return false;
}
