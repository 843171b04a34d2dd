import { join } from "node:path";
import type { Plugin } from "vite";
import { ROOT } from "../project.ts";

/** The build tool's functions around each `import()`, of which the engine's replaces the first. */
const HELPER = "\0vite/preload-helper.js";
const ENGINE = join(ROOT, "engine/assets/late-code.ts");
const SOURCE = `import { importLate } from ${JSON.stringify(ENGINE)};
export const __vitePreload = importLate;
export const __vitePreloadThunk = (...call) => importLate(...call).then((thunk) => thunk?.());`;

/** Lets each `import()` of a build download its files with the engine, which repeats failed downloads. */
export function lateCode(): Plugin {
  return {
    name: "late-code",
    enforce: "pre",
    apply: "build",
    load: (id) => (id === HELPER ? SOURCE : undefined),
  };
}

/** The files that are passed to that function. By default, a module that imports nothing would be missing. */
export const filesOfImport = (module: string, needs: string[]): string[] => [...new Set([module, ...needs])];
