import { existsSync, readFileSync, writeFileSync } from "node:fs";
import { join } from "node:path";
import type { Rolldown } from "vite";
import type { Catalog } from "#engine/assets";
import { newContext } from "../../engine/draw/device/new-context.ts";
import { FIRST_SCREENS } from "../first-screens.ts";
import { pageOf } from "./config.ts";

const LETTERS = "made/letters/letters.json";

interface FontFile {
  file: string;
  late?: boolean;
}

/**
 * Lets the built page of a game request everything that its first screen needs, which would otherwise be discovered
 * step by step, and create the WebGL context in the meantime.
 */
export function addPreloads(game: string, site: string, chunks: Rolldown.OutputChunk[]): void {
  const [folder, page] = [join(site, game), join(site, pageOf(game))];
  const firstScreen = FIRST_SCREENS[game];
  if (!firstScreen || !existsSync(join(folder, LETTERS))) return;
  const read = (file: string) => JSON.parse(readFileSync(join(folder, file), "utf8"));
  const bundles = firstScreen.bundles.map((name) => ({ name, catalog: `made/${name}/catalog.json` }));
  const sheets = bundles.flatMap(({ name: bundle, catalog }) =>
    Object.entries((read(catalog) as Catalog).sheet ?? {}).flatMap(([name, { file, late }]) =>
      late ? [] : { name: `${bundle}/${name}`, url: `made/${bundle}/${file}` },
    ),
  );
  const lists = [LETTERS, ...bundles.map(({ catalog }) => catalog)];
  const files = [
    ...read(LETTERS).flatMap(({ file, late }: FontFile) => (late ? [] : `made/letters/${file}`)),
    ...firstScreen.sheets.flatMap((names) => sheets.flatMap(({ name, url }) => (names.test(name) ? url : []))),
  ];
  const code = codeOf(game, firstScreen.bundles, chunks).map((file) => `../${file}`);
  const script = `<script>${preloadScript(code, lists, files)}</script>`;
  const antialias = firstScreen.space;
  const context = `<script>globalThis.earlyContext = { antialias: ${antialias}, gl: (${newContext})(${antialias}) }</script>`;
  const html = readFileSync(page, "utf8");
  writeFileSync(page, html.replace("</title>", `</title>${script}`).replace("</body>", `${context}</body>`));
}

/** The code of the page and of some of its bundles, with all imports. */
function codeOf(game: string, bundles: string[], chunks: Rolldown.OutputChunk[]): string[] {
  const roots = new RegExp(`/${game}/(index\\.html|assets/(${bundles.join("|")})/bundle\\.ts)$`);
  const files = new Set(
    chunks.flatMap(({ facadeModuleId, fileName }) => (roots.test(facadeModuleId ?? "") ? fileName : [])),
  );
  for (const file of files)
    for (const other of chunks.find(({ fileName }) => fileName === file)?.imports ?? []) files.add(other);
  return [...files];
}

/**
 * Requests the code first, so that the other files download while it runs. The engine's `download` uses these requests.
 */
function preloadScript(code: string[], lists: string[], files: string[]): string {
  return `{
  const [code, lists, files] = ${JSON.stringify([code, lists, files])};
  const early = (globalThis.earlyFiles = new Map([...lists, ...files].map((url) => [url, null])));
  const ask = (url) => {
    const breaker = new AbortController();
    if (early.has(url)) early.set(url, { breaker, response: fetch(url, breaker).catch(() => null) });
  };
  const preload = (href) => new Promise((done) => document.head.append(Object.assign(document.createElement("link"),
    { rel: "modulepreload", href, onload: done, onerror: done })));
  Promise.all(code.map(preload)).then(() => files.forEach(ask));
  lists.forEach(ask);
}`;
}
