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
  const start = codeOf(`/${game}/index\\.html$`, chunks);
  const late = codeOf(`/${game}/assets/(${firstScreen.bundles.join("|")})/bundle\\.ts$`, chunks);
  const script = `<script>${preloadScript(
    start,
    late.filter((file) => !start.includes(file)),
    lists,
    files,
  )}</script>`;
  const antialias = firstScreen.space;
  const context = `<script>globalThis.earlyContext = { antialias: ${antialias}, gl: (${newContext})(${antialias}) }</script>`;
  const html = readFileSync(page, "utf8");
  writeFileSync(page, html.replace("</title>", `</title>${script}`).replace("</body>", `${context}</body>`));
}

/** The URLs of some modules and of all that they import. */
function codeOf(modules: string, chunks: Rolldown.OutputChunk[]): string[] {
  const roots = new RegExp(modules);
  const files = new Set(
    chunks.flatMap(({ facadeModuleId, fileName }) => (roots.test(facadeModuleId ?? "") ? fileName : [])),
  );
  for (const file of files)
    for (const other of chunks.find(({ fileName }) => fileName === file)?.imports ?? []) files.add(other);
  return [...files].map((file) => `../${file}`);
}

/**
 * Requests the code first, so that the other files download while it runs. The engine's `download` uses these requests.
 */
function preloadScript(start: string[], late: string[], lists: string[], files: string[]): string {
  return `{
  const [start, late, lists, files] = ${JSON.stringify([start, late, lists, files])};
  const absolute = (url) => new URL(url, location.href).href;
  const early = (globalThis.earlyFiles = new Map([...late, ...lists, ...files].map((url) => [absolute(url), null])));
  const ask = (url) => {
    if (!early.has(absolute(url))) return;
    const breaker = new AbortController();
    const response = fetch(url, breaker).catch(() => null);
    early.set(absolute(url), { breaker, response });
    return response;
  };
  const preload = (href) => new Promise((done) => document.head.append(Object.assign(document.createElement("link"),
    { rel: "modulepreload", href, onload: done, onerror: done })));
  Promise.all([...start.map(preload), ...late.map(ask)]).then(() => files.forEach(ask));
  lists.forEach(ask);
}`;
}
