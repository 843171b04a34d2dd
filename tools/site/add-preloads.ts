import { createHash } from "node:crypto";
import { existsSync, readdirSync, readFileSync, renameSync, writeFileSync } from "node:fs";
import { join } from "node:path";
import { buildSync } from "esbuild";
import type { Rolldown } from "vite";
import type { Catalog } from "#engine/assets";
import { nameIn } from "../../engine/assets/line.ts";
import { newContext } from "../../engine/draw/device/new-context.ts";
import { FIRST_SCREENS } from "../first-screens.ts";
import { ROOT } from "../project.ts";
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
  const early = [...late.filter((file) => !start.includes(file)), ...lists];
  const release = nameLists(join(folder, "made"), chunks);
  const script = `<script>${pageScript({ start, early, files, release })}</script>`;
  const antialias = firstScreen.space;
  const context = `<script>globalThis.earlyContext = { antialias: ${antialias}, gl: (${newContext})(${antialias}) }</script>`;
  const html = withoutCode(readFileSync(page, "utf8"), join(site, "assets"));
  const whole = html.replace("</title>", (end) => end + script).replace("</body>", `${context}</body>`);
  // Many servers tell two releases apart only by the page's date and length, and tools may give all files the same date.
  writeFileSync(page, whole + " ".repeat(Number.parseInt(release.slice(0, 3), 16)));
  return [...new Set([...start, ...early, ...files])].map((file) => nameIn(release, file));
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

/** The bundled "page-start.ts". */
function pageScript(page: { start: string[]; early: string[]; files: string[]; release: string }): string {
  const { outputFiles } = buildSync({
    entryPoints: [join(ROOT, "tools/site/page-start.ts")],
    define: { PAGE: JSON.stringify(page) },
    bundle: true,
    minify: true,
    write: false,
    format: "iife",
    target: "es2022",
  });
  return outputFiles[0].text.trim();
}

/**
 * Puts the release into the names of the lists of files, and returns it. It differs from every other, since the lists and
 * the names of the code contain hashes of everything.
 */
function nameLists(made: string, chunks: Rolldown.OutputChunk[]): string {
  const files = readdirSync(made, { recursive: true, encoding: "utf8" }).filter((file) => file.endsWith(".json"));
  const lists = files.map((file) => readFileSync(join(made, file), "utf8"));
  const names = [...lists, ...chunks.map(({ fileName }) => fileName)];
  const release = createHash("sha256").update(names.sort().join()).digest("hex").slice(0, 16);
  for (const file of files) renameSync(join(made, file), join(made, nameIn(release, file)));
  return release;
}
