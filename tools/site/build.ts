import { mkdtempSync, rmSync } from "node:fs";
import { tmpdir } from "node:os";
import { join } from "node:path";
import { build, type InlineConfig, mergeConfig, type Rolldown } from "vite";
import { owners } from "../project.ts";
import { addPreloads } from "./add-preloads.ts";
import { pageOf, type SiteOptions, siteConfig, TILE_PAGE } from "./config.ts";
import { addEarlyScreen } from "./early-screen/add-early-screen.ts";
import { HALF_WRITTEN } from "./half-written.ts";
import { ownersSeenBy } from "./library.ts";
import { copyMade } from "./made-files.ts";
import { writeNotices } from "./notices.ts";
import { writePageFiles } from "./page-files.ts";
import { type Site, serve } from "./serve.ts";

export async function buildSite(outDir: string, options: SiteOptions, more: InlineConfig = {}): Promise<void> {
  const own = { configFile: false, logLevel: "warn", build: { outDir, emptyOutDir: true } };
  const { output } = (await build(mergeConfig(mergeConfig(siteConfig(options), own), more))) as Rolldown.RolldownOutput;
  const chunks = output.filter((file) => file.type === "chunk");
  for (const owner of ownersIn(options)) {
    copyMade(owner, outDir);
    if (!options.pages.includes(pageOf(owner))) continue;
    await writePageFiles(owner, outDir);
    if (!options.withDriver) await writeNotices(owner, outDir, chunks);
    await addEarlyScreen(owner, outDir, addPreloads(owner, outDir, chunks));
  }
}

function ownersIn({ pages, tileFile }: SiteOptions): string[] {
  if (tileFile) return ownersSeenBy(tileFile);
  return pages.includes(TILE_PAGE) ? owners() : owners().filter((owner) => pages.includes(pageOf(owner)));
}

/**
 * Builds the pages into a separate folder and serves that, so that later edits and other commands don't affect them.
 */
export async function serveSnapshot(options: SiteOptions, more: InlineConfig = {}): Promise<Site> {
  const folder = mkdtempSync(join(tmpdir(), "site-"));
  const remove = () => rmSync(folder, { recursive: true, force: true });
  await buildSite(folder, options, mergeConfig(HALF_WRITTEN, more)).catch((error) => {
    remove();
    throw error;
  });
  const { address, close } = await serve(folder);
  return {
    address,
    close() {
      close();
      remove();
    },
  };
}
