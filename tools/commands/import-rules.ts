import { readFileSync } from "node:fs";
import { dirname, join, relative } from "node:path";
import { filesIn, gameFolders, ROOT } from "../project";

// Checks which folders may import from which. Circular imports are found by Biome.
const IMPORT = /^(?:import|export)\s+(type\s)?([^;"]*?)\s*from\s+"(\.[^"]+)"/gm;
const PAGES = "game_b/scripts/ui/";
/** For later games: the shop's page must not load it. */
const UNSHIPPED = "game_a/components/";
/** The only feature that all others may import. */
const SHARED = "prefabs";

const gameOf = (file: string) => file.split("/")[0];
const featureOf = (file: string) => (file.startsWith(PAGES) ? file.slice(PAGES.length).split("/")[0] : null);
/** Tests may import the pages that their feature opens. */
const isTest = (file: string) => file.endsWith(".test.ts");

function faultsOf(file: string): string[] {
  const imports = [...readFileSync(join(ROOT, file), "utf8").matchAll(IMPORT)];
  return imports.flatMap(([, type, names, path]) => {
    const from = relative(ROOT, join(ROOT, dirname(file), path));
    if (/^game_/.test(from) && gameOf(from) !== gameOf(file))
      return `${file}: a game can't import from another: ${from}`;
    if (from.startsWith(UNSHIPPED) && !file.startsWith(UNSHIPPED)) return `${file}: the shop doesn't ship: ${from}`;
    const isOfOtherFeature = featureOf(file) && ![null, SHARED, featureOf(file)].includes(featureOf(from));
    const bringsValues = !type && !/^\{(\s*type\s[^,]*,?)*\s*\}$/.test(names);
    return isOfOtherFeature && bringsValues && !isTest(file)
      ? `${file}: pages of other features are reached by path, not: ${from}`
      : [];
  });
}

export function importFaults(): string[] {
  const files = gameFolders().flatMap(filesIn);
  return files.filter((file) => /\.tsx?$/.test(file)).flatMap(faultsOf);
}
