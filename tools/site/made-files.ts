import { cpSync, existsSync } from "node:fs";
import { join } from "node:path";
import type { Plugin } from "vite";
import { folderOf, madeFolder, owners } from "../project.ts";
import { sendFile } from "./serve.ts";

/** Serves the pictures, sounds and fonts of a game in the folder "made/" next to its page. */
export function madeFiles(): Plugin {
  return {
    name: "made-files",
    configureServer({ middlewares }) {
      for (const owner of owners())
        middlewares.use(`/${folderOf(owner)}/made`, (request, response) =>
          sendFile(madeFolder(owner), request, response),
        );
    },
  };
}

export function copyMade(owner: string, site: string): void {
  if (existsSync(madeFolder(owner)))
    cpSync(madeFolder(owner), join(site, folderOf(owner), "made"), { recursive: true });
}
