import { defineConfig } from "vite";
import { games } from "./tools/project.ts";
import { pageOf, siteConfig } from "./tools/site/config.ts";

export default defineConfig(({ mode }) =>
  siteConfig({ pages: games().map(pageOf), withDriver: mode !== "production" }),
);
