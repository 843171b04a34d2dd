import { existsSync, readdirSync, readFileSync, writeFileSync } from "node:fs";
import { join } from "node:path";
import type { Rolldown } from "vite";
import type { Catalog } from "#engine/assets";
import { newContext } from "../../engine/draw/device/new-context.ts";
import { FIRST_SCREENS } from "../first-screens.ts";
import { pageOf } from "./config.ts";

const LETTERS = "made/letters/letters.json";

/**
 * Has a game's built page ask for all that its first screen needs, which the game would find out only step by step,
 * and open the graphics card meanwhile.
 */
export function giveHeadStart(game: string, site: string, chunks: Rolldown.OutputChunk[]): void {
  const [folder, page] = [join(site, game), join(site, pageOf(game))];
  if (!FIRST_SCREENS[game] || !existsSync(join(folder, LETTERS))) return;
  const read = (file: string) => JSON.parse(readFileSync(join(folder, file), "utf8"));
  const bundles = readdirSync(join(folder, "made"))
    .map((name) => `made/${name}/`)
    .filter((bundle) => existsSync(join(folder, bundle, "catalog.json")));
  const sheetsOf = (bundle: string) =>
    Object.entries((read(`${bundle}catalog.json`) as Catalog).sheet ?? {}).flatMap(([name, { file, late }]) =>
      late ? [] : { name, url: bundle + file },
    );
  const sheets = bundles.flatMap(sheetsOf);
  const lists = [LETTERS, ...bundles.map((bundle) => `${bundle}catalog.json`)];
  const files = [
    ...read(LETTERS).map(({ file }: { file: string }) => `made/letters/${file}`),
    ...FIRST_SCREENS[game].sheets.flatMap((names) => sheets.flatMap(({ name, url }) => (names.test(name) ? url : []))),
  ];
  const code = codeOf(game, chunks).map((file) => `../${file}`);
  const script = `<script>${askingScript(code, lists, files)}</script>`;
  const antialias = FIRST_SCREENS[game].space;
  const context = `<script>globalThis.earlyContext = { antialias: ${antialias}, gl: (${newContext})(${antialias}) }</script>`;
  const html = readFileSync(page, "utf8");
  writeFileSync(page, html.replace("</title>", `</title>${script}`).replace("</body>", `${context}</body>`));
}

/** The page's own code and that of its bundles, with all that they import. */
function codeOf(game: string, chunks: Rolldown.OutputChunk[]): string[] {
  const roots = new RegExp(`/${game}/(index\\.html|assets/[^/]+/bundle\\.ts)$`);
  const files = new Set(
    chunks.flatMap(({ facadeModuleId, fileName }) => (roots.test(facadeModuleId ?? "") ? fileName : [])),
  );
  for (const file of files)
    for (const other of chunks.find(({ fileName }) => fileName === file)?.imports ?? []) files.add(other);
  return [...files];
}

/** The code has the line to itself, so that the files come while it runs. The engine's `download` takes them over. */
function askingScript(code: string[], lists: string[], files: string[]): string {
  return `{
  const [code, lists, files] = ${JSON.stringify([code, lists, files])};
  const early = (globalThis.earlyFiles = new Map([...lists, ...files].map((url) => [url, null])));
  const ask = (url) => early.has(url) && early.set(url, fetch(url).catch(() => null));
  const preload = (href) => new Promise((done) => document.head.append(Object.assign(document.createElement("link"),
    { rel: "modulepreload", href, onload: done, onerror: done })));
  Promise.all(code.map(preload)).then(() => files.forEach(ask));
  lists.forEach(ask);
}`;
}
