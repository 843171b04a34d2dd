import { defineConfig, mergeConfig } from "vite";
import { games } from "./tools/project.ts";
import { pageOf, siteConfig } from "./tools/site/config.ts";
import { frontPage } from "./tools/site/front-page.ts";

const pages = games().map(pageOf);

export default defineConfig(({ mode }) =>
  mergeConfig(siteConfig({ pages, withDriver: mode !== "production" }), {
    plugins: [frontPage()],
    // A package that is found only later would reload every open page.
    optimizeDeps: { entries: [...pages, "engine/*/index.ts"] },
  }),
);
