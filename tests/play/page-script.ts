import { fileURLToPath } from "node:url";
import { buildSync } from "esbuild";

const scripts = new Map<string, string>();

/** Bundles a file of this folder with its imports, to run it in a page. `name` makes its exports global. */
export function pageScript(file: string, name?: string): string {
  const entry = fileURLToPath(new URL(file, import.meta.url));
  if (!scripts.has(entry)) {
    const { outputFiles } = buildSync({
      entryPoints: [entry],
      bundle: true,
      write: false,
      format: "iife",
      globalName: name,
    });
    scripts.set(entry, outputFiles[0].text);
  }
  return scripts.get(entry)!;
}
