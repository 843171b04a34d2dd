import { mkdtempSync, rmSync } from "node:fs";
import { tmpdir } from "node:os";
import { join } from "node:path";
import { build, type InlineConfig, mergeConfig } from "vite";
import { ownerOf } from "../project.ts";
import { type SiteOptions, siteConfig } from "./config.ts";
import { copyMade } from "./made-files.ts";
import { type Site, serve } from "./serve.ts";

export async function buildSite(outDir: string, options: SiteOptions, more: InlineConfig = {}): Promise<void> {
  const own = { configFile: false, logLevel: "warn", build: { outDir, emptyOutDir: true } };
  await build(mergeConfig(mergeConfig(siteConfig(options), own), more));
  for (const owner of new Set((options.tileFile ? [options.tileFile] : options.pages).map(ownerOf)))
    copyMade(owner, outDir);
}

/** Builds pages as they are now into a folder of their own, and serves it: later edits and other runs can't disturb it. */
export async function serveSnapshot(options: SiteOptions, more: InlineConfig = {}): Promise<Site> {
  const folder = mkdtempSync(join(tmpdir(), "site-"));
  const remove = () => rmSync(folder, { recursive: true, force: true });
  await buildSite(folder, options, more).catch((error) => {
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
