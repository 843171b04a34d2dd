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
 * step by step, and create the WebGL context in the meantime. Returns the URLs of these files, relative to the page.
 */
export function addPreloads(game: string, site: string, chunks: Rolldown.OutputChunk[]): string[] {
  const [folder, page] = [join(site, game), join(site, pageOf(game))];
  const firstScreen = FIRST_SCREENS[game];
  if (!firstScreen || !existsSync(join(folder, LETTERS))) return [];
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
  const html = withoutCode(readFileSync(page, "utf8"), join(site, "assets"));
  writeFileSync(page, html.replace("</title>", `</title>${script}`).replace("</body>", `${context}</body>`));
  return [...new Set([...start, ...late, ...lists, ...files])];
}

/** Removes the requests for code, which the script repeats if they fail, and includes the styles in the page. */
function withoutCode(html: string, assets: string): string {
  return html
    .replace(/<script type="module"[^>]*><\/script>|<link rel="modulepreload"[^>]*>/g, "")
    .replace(
      /<link rel="stylesheet"[^>]*href="[^"]*\/([^"/]+)">/g,
      (_, file) => `<style>${readFileSync(join(assets, file), "utf8").trim()}</style>`,
    );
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
 * The page's own code is requested until it is there. Browsers never repeat a failed download of a module, so the code is
 * only imported when it has arrived. Chromium can compile it meanwhile, since its cache lets two requests share a
 * download; if one was lost, the page restarts with the files from the cache.
 */
function preloadScript(start: string[], late: string[], lists: string[], files: string[]): string {
  return `{
  const [start, late, lists, files] = ${JSON.stringify([start, late, lists, files])};
  const absolute = (url) => new URL(url, location.href).href;
  const early = (globalThis.earlyFiles = new Map([...late, ...lists, ...files].map((url) => [absolute(url), null])));
  const ask = (url) => {
    if (!early.has(absolute(url))) return;
    const breaker = new AbortController();
    early.set(absolute(url), { breaker, response: fetch(url, { signal: breaker.signal }).catch(() => null) });
  };
  let isLost = false;
  const arrive = async (url) => {
    const breaker = new AbortController();
    let silence = 0;
    const watch = setInterval(() => ++silence > 15 && breaker.abort(), 1000);
    try {
      const { ok, body } = await fetch(url, { signal: breaker.signal });
      for (const reader = body.getReader(); !(await reader.read()).done; ) silence = 0;
      if (ok) return;
    } catch {
    } finally {
      clearInterval(watch);
    }
    isLost = true;
    await new Promise((done) => setTimeout(done, 3000));
    return arrive(url);
  };
  const add = (tag, more) => document.head.append(Object.assign(document.createElement(tag), more));
  const preload = (href) => new Promise((onload) => add("link", { rel: "modulepreload", href, onload }));
  const isShared = "userAgentData" in navigator;
  const parsed = new Promise((done) => document.addEventListener("DOMContentLoaded", done));
  const arrived = Promise.all(start.map((url) => (isShared ? Promise.race([arrive(url), preload(url)]) : arrive(url))));
  arrived.then(() => files.forEach(ask));
  Promise.all([parsed, arrived]).then(() => {
    if (isShared && isLost) return location.reload();
    const [main, ...needs] = start;
    if (!isShared) needs.forEach(preload);
    add("script", { type: "module", src: main, onerror: () => setTimeout(() => location.reload(), 3000) });
  });
  [...late, ...lists].forEach(ask);
}`;
}
