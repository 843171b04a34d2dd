import { readFileSync } from "node:fs";
import { createRequire } from "node:module";

let set: Buffer | undefined;

/**
 * A picture of the Fluent emoji set, for example "racing-car". It is `size` wide, with its top left corner at `x`, `y`.
 */
export function emoji(name: string, size: number, x = 0, y = 0): string {
  // The set is a JSON file of 100 MB. Searching its text is a hundred times faster than parsing it.
  set ??= readFileSync(createRequire(import.meta.url).resolve("@iconify-json/fluent-emoji/icons.json"));
  const entry = set.indexOf(`\t"${name}": {\n\t\t\t"body"`);
  if (entry < 0) throw new Error(`There is no emoji "${name}"`);
  const start = set.indexOf('"<', entry);
  const body = JSON.parse(set.toString("utf8", start, set.indexOf("\n", start)).replace(/,$/, ""));
  return `<g transform="translate(${x} ${y}) scale(${size / 32})">${body}</g>`;
}
