import { existsSync } from "node:fs";
import { dirname, join } from "node:path";
import type { InlineConfig } from "vite";

const MISSING = "\0missing:";

/**
 * Invalid imports only throw when the file that contains them runs. So an unfinished page doesn't prevent others from
 * being opened. `npm test` builds without this.
 */
export const HALF_WRITTEN: InlineConfig = {
  build: { rolldownOptions: { shimMissingExports: true } },
  plugins: [
    {
      name: "half-written",
      enforce: "pre",
      resolveId(id, importer) {
        if (!id.startsWith(".") || !importer || importer.startsWith("\0")) return;
        const file = join(dirname(importer.split("?")[0]), id.split("?")[0]);
        const isThere = [file, `${file}.ts`, `${file}.js`, `${file}/index.ts`].some(existsSync);
        return isThere || file.includes("node_modules") ? undefined : MISSING + file;
      },
      load(id) {
        if (id.startsWith(MISSING))
          return `throw new Error(${JSON.stringify(`There is no ${id.slice(MISSING.length)}`)})`;
      },
    },
  ],
};
