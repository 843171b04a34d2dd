export { buildSite, serveSnapshot } from "./build.ts";
export { HOST, pageOf, TILE_PAGE } from "./config.ts";
export type { EarlyScreen } from "./early-screen/early-screen.ts";
export { allTileFiles, ownersSeenBy } from "./library.ts";
export { type Site, serve } from "./serve.ts";
