import { join } from "node:path";
import type { InlineConfig } from "vite";
import { ROOT } from "../project.ts";
import { injectDriver } from "./inject-driver.ts";
import { filesOfImport, lateCode } from "./late-code.ts";
import { library } from "./library.ts";
import { madeFiles } from "./made-files.ts";
import { pageFiles } from "./page-files.ts";

export interface SiteOptions {
  /** HTML files, relative to the project's root. */
  pages: string[];
  withDriver: boolean;
  /** If set, the tile page contains only this file, so that errors in others don't matter. */
  tileFile?: string;
}

export const HOST = "127.0.0.1";

export const TILE_PAGE = "tools/gallery/tile.html";

export const pageOf = (game: string): string => `${game}/index.html`;

/** The configuration that the development server and all builds share. */
export function siteConfig({ pages, withDriver, tileFile }: SiteOptions): InlineConfig {
  // A build of a single game is one chunk, which always runs in the right order.
  const isInPieces = pages.length > 1 || pages.includes(TILE_PAGE);
  return {
    root: ROOT,
    base: "./",
    appType: "mpa",
    publicDir: false,
    define: { "import.meta.env.WITH_DRIVER": withDriver },
    plugins: [lateCode(), madeFiles(), pageFiles(), library(tileFile), withDriver && injectDriver()],
    // Games aren't reloaded automatically when a file is saved.
    server: { host: HOST, hmr: false, watch: { ignored: ["**/{.made,.cache,dist,shots}/**"] } },
    build: {
      // Safari 15.4 runs the result, too. Older targets would make slow maps of all private members, and newer ones would
      // leave static blocks, which phones without updates can't read.
      target: "safari16",
      modulePreload: { polyfill: false, resolveDependencies: filesOfImport },
      chunkSizeWarningLimit: 2000,
      reportCompressedSize: false,
      rolldownOptions: {
        input: pages.map((page) => join(ROOT, page)),
        // Class names must be kept, since components are looked up by them. The driver must run before the game's code.
        output: { keepNames: true, strictExecutionOrder: withDriver && isInPieces },
        checks: { pluginTimings: false, ineffectiveDynamicImport: false },
      },
    },
  };
}
