export { buildSite, serveSnapshot } from "./build.ts";
export { HOST, pageOf, siteConfig } from "./config.ts";
export { allTileFiles } from "./library.ts";
export { type Site, serve } from "./serve.ts";
