/*
 * Cuts a font, found through Node's module resolution, down to the given characters, and writes it
 * as a WOFF2 file.
 */
import { readFileSync } from "node:fs";
import { createRequire } from "node:module";
import { writeWhole } from "../build/disk";

export async function cutFont(source: string, characters: string, file: string): Promise<void> {
  const { default: subsetFont } = await import("subset-font");
  const whole = readFileSync(createRequire(import.meta.url).resolve(source));
  writeWhole(file, await subsetFont(whole, characters, { targetFormat: "woff2" }));
}
