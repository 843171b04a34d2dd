import { existsSync } from "node:fs";
import { join } from "node:path";
import { hashOf, removeAllBut, servedName, writeJson } from "../build/disk";
import type { Game } from "../build/games";
import { defaultOf } from "../build/recipes";
import { workers } from "../build/workers";
import type { Font } from "../recipe";
import { charactersIn } from "./characters";

export const LETTERS = "letters";
const LIST = "letters.json";

/** Cuts the game's fonts, and lists them for the engine. */
export async function makeLetters(game: Game): Promise<void> {
  const module = join(game.assets, "letters.ts");
  const folder = join(game.made, LETTERS);
  const fonts = existsSync(module) ? await defaultOf<Font[]>(module) : [];
  const written = fonts.length > 0 ? await charactersIn(game.sources) : "";
  const faces = await Promise.all(
    fonts.map(async ({ family, source, weight = "1 1000", only = written }) => {
      const file = servedName(family, hashOf(source, only), "woff2");
      const target = join(folder, file);
      if (!existsSync(target)) await workers.run(`${game.name}/${family}`, "cutFont", source, only, target);
      return { family, weight, file };
    }),
  );
  writeJson(join(folder, LIST), faces);
  removeAllBut(folder, [LIST, ...faces.map(({ file }) => file)]);
}
