import { createHash } from "node:crypto";
import { existsSync, mkdirSync, readdirSync, readFileSync, renameSync, rmSync, writeFileSync } from "node:fs";
import { dirname, join } from "node:path";

export const CACHE = join(".cache", "art");

export function hashOf(...parts: (string | Uint8Array)[]): string {
  const hash = createHash("sha256");
  for (const part of parts) hash.update(part).update("\0");
  return hash.digest("hex").slice(0, 12);
}

/** Writes a file atomically, so that no other process reads an incomplete one. */
export function writeWhole(file: string, contents: string | Uint8Array): void {
  const draft = join(CACHE, `${process.pid}.draft`);
  for (const folder of [CACHE, dirname(file)]) mkdirSync(folder, { recursive: true });
  writeFileSync(draft, contents);
  renameSync(draft, file);
}

export function readJson<Value>(file: string): Value | null {
  return existsSync(file) ? JSON.parse(readFileSync(file, "utf8")) : null;
}

/** Doesn't touch the file if its content is the same, so that file watchers aren't triggered. */
export function writeJson(file: string, value: unknown): void {
  const text = JSON.stringify(value);
  if (!existsSync(file) || readFileSync(file, "utf8") !== text) writeWhole(file, text);
}

export function namesIn(folder: string): string[] {
  return existsSync(folder) ? readdirSync(folder).sort() : [];
}

export function removeAllBut(folder: string, kept: string[]): void {
  const stale = namesIn(folder).filter((name) => !kept.includes(name));
  for (const name of stale) rmSync(join(folder, name), { recursive: true, force: true });
}

/** A file name that is valid on any server, and changes with the content. */
export function servedName(path: string, hash: string, extension: string): string {
  const words = path.replace(/\.\w+$/, "").match(/[a-z\d]+/gi) ?? [];
  return `${[...words, hash].join("-")}.${extension}`;
}
