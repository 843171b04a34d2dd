/*
 * Reads the game's font list, finds the characters each font needs and has workers cut one file
 * per font, or two if `early` is given. The list for the engine is written only after all cuts
 * have succeeded, and then files that it doesn't name are removed. A game without `letters.ts`
 * gets an empty list.
 */
import { existsSync } from "node:fs";
import { dirname, join } from "node:path";
import { hashOf, removeAllBut, servedName, writeJson } from "../build/disk";
import type { Game } from "../build/games";
import { defaultOf } from "../build/recipes";
import { workers } from "../build/workers";
import type { Font } from "../recipe";
import { charactersIn } from "./characters";

export const LETTERS = "letters";
const LIST = "letters.json";

/** Creates subsets of the game's fonts, and lists them for the engine. */
export async function makeLetters(game: Game): Promise<void> {
  const module = join(game.assets, "letters.ts");
  const folder = join(game.made, LETTERS);
  const fonts = existsSync(module) ? await defaultOf<Font[]>(module) : [];
  const written = fonts.length > 0 ? await charactersIn(game.sources) : "";
  const inCode = fonts.some(({ early }) => early !== undefined)
    ? await charactersIn(game.sources, { withLate: false, passedOver: join(dirname(game.assets), "data") })
    : "";
  const files = fonts.flatMap(({ early, only = written, ...font }) => {
    if (early === undefined) return { ...font, characters: only, late: undefined };
    const soon = new Set(inCode + early);
    // Splits without overlap: if `only` is "abc" and `soon` contains just "a" of these, the first
    // file gets "a" and the late one "bc".
    const [first, rest] = [true, false].map((isSoon) => [...only].filter((char) => soon.has(char) === isSoon).join(""));
    return [
      { ...font, characters: first, late: undefined },
      { ...font, characters: rest, late: true },
    ];
  });
  const faces = await Promise.all(
    files.map(async ({ family, source, weight = "1 1000", characters, late }) => {
      // The name depends on the characters, so changed texts lead to a new file, and an existing
      // one needn't be cut again.
      const file = servedName(family, hashOf(source, characters), "woff2");
      const target = join(folder, file);
      if (!existsSync(target)) await workers.run(`${game.name}/${family}`, "cutFont", source, characters, target);
      return { family, weight, file, late };
    }),
  );
  writeJson(join(folder, LIST), faces);
  removeAllBut(folder, [LIST, ...faces.map(({ file }) => file)]);
}
