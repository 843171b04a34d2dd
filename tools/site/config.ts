import { join } from "node:path";
import type { InlineConfig } from "vite";
import { ROOT } from "../project.ts";
import { injectDriver } from "./inject-driver.ts";
import { library } from "./library.ts";
import { madeFiles } from "./made-files.ts";
import { pageFiles } from "./page-files.ts";

export interface SiteOptions {
  /** HTML files, from the project's root. */
  pages: string[];
  withDriver: boolean;
  /** The one tile file that the tile page knows, so that no other can break it. */
  tileFile?: string;
}

export const HOST = "127.0.0.1";

export const TILE_PAGE = "tools/gallery/tile.html";

export const pageOf = (game: string): string => `${game}/index.html`;

/** What the development server and every build have in common. */
export function siteConfig({ pages, withDriver, tileFile }: SiteOptions): InlineConfig {
  // A game by itself is one piece of code, which runs in its order anyway.
  const isInPieces = pages.length > 1 || pages.includes(TILE_PAGE);
  return {
    root: ROOT,
    base: "./",
    appType: "mpa",
    publicDir: false,
    define: { "import.meta.env.WITH_DRIVER": withDriver },
    plugins: [madeFiles(), pageFiles(), library(tileFile), withDriver && injectDriver()],
    // A game in play is never reloaded because a file was saved.
    server: { host: HOST, hmr: false, watch: { ignored: ["**/{.made,.cache,dist,shots}/**"] } },
    build: {
      target: "es2022",
      modulePreload: { polyfill: false },
      chunkSizeWarningLimit: 2000,
      reportCompressedSize: false,
      rolldownOptions: {
        input: pages.map((page) => join(ROOT, page)),
        // Components are looked up by the names of their classes, and the driver must run before any game code.
        output: { keepNames: true, strictExecutionOrder: withDriver && isInPieces },
        checks: { pluginTimings: false, ineffectiveDynamicImport: false },
      },
    },
  };
}
