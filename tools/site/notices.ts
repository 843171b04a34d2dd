import { existsSync, readdirSync, readFileSync, writeFileSync } from "node:fs";
import { join } from "node:path";
import { pathToFileURL } from "node:url";
import { build } from "esbuild";
import type { Rolldown } from "vite";
import type { Font } from "#art/recipe";
import { filesIn, folderOf, ROOT } from "../project.ts";

const FILE = "licenses.txt";
const RECIPES = /\/assets\/[^/]+\/(pictures|sounds|files)\.ts$/;
const PACKAGE = "(?:@[\\w.-]+/)?[\\w.-]+";
const IN_PACKAGE = new RegExp(`.*/node_modules/(${PACKAGE})/`);
/** A text in the code that names a data file of a package. */
const DATA_FILE = new RegExp(`["'\`](${PACKAGE})/[^"'\`\\s]+\\.(?:json|svg|woff2?)["'\`]`, "g");

const MIT = `Permission is hereby granted, free of charge, to any person obtaining a copy
of this software and associated documentation files (the "Software"), to deal
in the Software without restriction, including without limitation the rights
to use, copy, modify, merge, publish, distribute, sublicense, and/or sell
copies of the Software, and to permit persons to whom the Software is
furnished to do so, subject to the following conditions:

The above copyright notice and this permission notice shall be included in all
copies or substantial portions of the Software.

THE SOFTWARE IS PROVIDED "AS IS", WITHOUT WARRANTY OF ANY KIND, EXPRESS OR
IMPLIED, INCLUDING BUT NOT LIMITED TO THE WARRANTIES OF MERCHANTABILITY,
FITNESS FOR A PARTICULAR PURPOSE AND NONINFRINGEMENT. IN NO EVENT SHALL THE
AUTHORS OR COPYRIGHT HOLDERS BE LIABLE FOR ANY CLAIM, DAMAGES OR OTHER
LIABILITY, WHETHER IN AN ACTION OF CONTRACT, TORT OR OTHERWISE, ARISING FROM,
OUT OF OR IN CONNECTION WITH THE SOFTWARE OR THE USE OR OTHER DEALINGS IN THE
SOFTWARE.`;

/** Puts the licences of all packages whose code, fonts or pictures a built game contains next to its page. */
export async function writeNotices(game: string, site: string, chunks: Rolldown.OutputChunk[]): Promise<void> {
  const modules = chunks.flatMap(({ moduleIds }) => moduleIds);
  writeFileSync(join(site, game, FILE), await noticesOf(game, modules));
}

/** `modules` are the paths of the modules in the game's code. */
export async function noticesOf(game: string, modules: string[]): Promise<string> {
  const inCode = modules.flatMap((module) => IN_PACKAGE.exec(module)?.[1] ?? []);
  const names = new Set([...inCode, ...(await fontsOf(game)), ...(await drawnFrom(game))]);
  return [...names]
    .sort()
    .map(noticeOf)
    .join(`\n\n${"-".repeat(80)}\n\n`);
}

async function fontsOf(game: string): Promise<string[]> {
  const module = join(ROOT, folderOf(game), "assets/letters.ts");
  if (!existsSync(module)) return [];
  const fonts: Font[] = (await import(pathToFileURL(module).href)).default;
  return fonts.map(({ source }) => new RegExp(`^${PACKAGE}`).exec(source)![0]);
}

/** The packages whose data the recipes of the game's pictures and sounds use. */
async function drawnFrom(game: string): Promise<string[]> {
  const recipes = filesIn(`${folderOf(game)}/assets`).filter((file) => RECIPES.test(file));
  const contents = recipes.map((file, index) => `export * as recipes${index} from "./${file}";`).join("\n");
  const { outputFiles } = await build({
    stdin: { contents, resolveDir: ROOT },
    bundle: true,
    write: false,
    format: "esm",
    packages: "external",
    external: ["#engine/*"],
    logLevel: "silent",
  });
  return [...outputFiles[0].text.matchAll(DATA_FILE)]
    .map(([, name]) => name)
    .filter((name) => existsSync(folderOfPackage(name)));
}

const folderOfPackage = (name: string) => join(ROOT, "node_modules", name);

function noticeOf(name: string): string {
  const folder = folderOfPackage(name);
  const read = (file: string) => readFileSync(join(folder, file), "utf8");
  const { version, license, author } = JSON.parse(read("package.json"));
  const file = readdirSync(folder).find((file) => /^(licen[cs]e|copying)/i.test(file));
  if (file) return `${name} ${version}\n\n${read(file).trim()}`;
  // Icon sets name their author in a file of their own.
  const owner = author ?? JSON.parse(read("info.json")).author;
  if (license !== "MIT" || !owner) throw new Error(`The package ${name} has no licence that could be shipped`);
  return `${name} ${version}\n\nCopyright (c) ${owner.name ?? owner}\n\n${MIT}`;
}
