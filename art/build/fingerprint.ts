import { readFileSync } from "node:fs";
import { fileURLToPath } from "node:url";
import { buildSync } from "esbuild";
import { closureOf } from "./closure";
import { hashOf } from "./disk";

const PACKAGES = /^node:|\/node_modules\//;
const ENGINE = new URL("../../engine/", import.meta.url).href;

/**
 * A hash of values and all code that they can reach: the compiled text of each function, without comments and
 * formatting, and recursively everything that it refers to. For packages only the name counts.
 */
export function fingerprint(values: unknown[], { withEngine = true } = {}): string {
  const parts: (string | Uint8Array)[] = [];
  const seen = new Map<object, number>();
  const isLibrary = (module: string) => PACKAGES.test(module) || (!withEngine && module.startsWith(ENGINE));

  function add(value: unknown): void {
    // Rounded, since the last digits of functions like `sin` may differ between machines.
    if (typeof value === "number") parts.push(value.toPrecision(10));
    else if (Object(value) !== value) parts.push(`${typeof value} ${String(value)}`);
    else if (seen.has(value as object)) parts.push(`again ${seen.get(value as object)}`);
    else {
      seen.set(value as object, seen.size);
      if (typeof value === "function") addFunction(value as () => void);
      else addObject(value as object);
    }
  }

  function addFunction(fn: () => void): void {
    const { module, variables } = closureOf(fn);
    if (isLibrary(module) || (module === "" && variables.length === 0)) {
      parts.push(`library ${fn.name}`);
      return;
    }
    parts.push(Function.prototype.toString.call(fn));
    add([variables, Object.entries(fn), Object.getPrototypeOf(fn)]);
  }

  function addObject(value: object): void {
    if (value instanceof URL) parts.push(contentsAt(value));
    else if (value instanceof RegExp) parts.push(String(value));
    else if (ArrayBuffer.isView(value)) parts.push(new Uint8Array(value.buffer, value.byteOffset, value.byteLength));
    else if (value instanceof Map || value instanceof Set) add([...value]);
    else if (Array.isArray(value)) for (const item of [value.length, ...value]) add(item);
    else add([value.constructor, Object.entries(value)]);
  }

  add(values);
  return hashOf(...parts);
}

const contents = new Map<string, string>();

/** A URL stands for its content: the bytes of a file, or for a module the game's code that it uses. */
function contentsAt(url: URL): string {
  if (!contents.has(url.href)) {
    const file = fileURLToPath(url);
    contents.set(url.href, hashOf(file.endsWith(".ts") ? usedCode(file) : readFileSync(file)));
  }
  return contents.get(url.href)!;
}

function usedCode(file: string): string {
  const options = { write: false, format: "esm", legalComments: "none", logLevel: "silent" } as const;
  const external = ["#engine/*"];
  const [bundled] = buildSync({
    ...options,
    entryPoints: [file],
    bundle: true,
    packages: "external",
    external,
  }).outputFiles;
  // Minified in a second pass: short names depend on the letters of all sources, including unused code.
  const stdin = { contents: bundled.text.replace(/^\s*\/\/.*$/gm, "") };
  return buildSync({ ...options, stdin, minify: true }).outputFiles[0].text;
}
