import { execFileSync } from "node:child_process";
import { existsSync, mkdirSync, readFileSync, rmSync, writeFileSync } from "node:fs";
import { basename, dirname, join } from "node:path";
import { pathToFileURL } from "node:url";
import type { PackagePlan } from "#engine/ui";
import { filesIn, folderOf, ROOT } from "../project.ts";
import { bindingSources, HEAD } from "./source";

/** A generated file that differs from its layouts. Without a text, the file must be deleted. */
export interface Change {
  path: string;
  text?: string;
}

/** Compares the owner's "ui/bindings" with the "*.package.ts" files in its assets. */
export async function findChanges(owner: string): Promise<Change[]> {
  const plans = await plansOf(`${folderOf(owner)}/assets`);
  const sources = plans.length > 0 ? bindingSources(plans) : {};
  const folder = `${folderOf(owner)}/ui/bindings`;
  const isWritten = (path: string) => readFileSync(join(ROOT, path), "utf8").startsWith(HEAD);
  const present = filesIn(folder)
    .filter(isWritten)
    .map((path) => basename(path));
  return [...new Set([...Object.keys(sources), ...present])]
    .map((name) => ({ path: join(ROOT, folder, name), text: name in sources ? formatted(sources[name]) : undefined }))
    .filter(({ path, text }) => !existsSync(path) || readFileSync(path, "utf8").replaceAll("\r", "") !== text);
}

export function apply({ path, text }: Change): void {
  mkdirSync(dirname(path), { recursive: true });
  if (text === undefined) rmSync(path);
  else writeFileSync(path, text);
}

async function plansOf(assets: string): Promise<PackagePlan[]> {
  const files = filesIn(assets).filter((name) => name.endsWith(".package.ts"));
  return Promise.all(files.map(async (name) => (await import(pathToFileURL(join(ROOT, name)).href)).default));
}

function formatted(input: string): string {
  const biome = join(ROOT, "node_modules/@biomejs/biome/bin/biome");
  const options = { input, cwd: ROOT, encoding: "utf8" } as const;
  return execFileSync(process.execPath, [biome, "check", "--write", "--stdin-file-path=bindings.ts"], options);
}
