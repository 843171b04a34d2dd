import { readdirSync, readFileSync } from "node:fs";
import { join } from "node:path";
import { transform } from "esbuild";

const ASCII = String.fromCharCode(...Array.from({ length: 95 }, (_, i) => 32 + i));
const BEYOND_ASCII = /[^\0-\x7f]/gu;
/** A comment with this word excludes a file's texts from the characters that the game's fonts must contain. */
const UNSEEN = "@unseen";

/** A comment with this word marks files whose texts aren't on the first screen. */
const LATE = "@late";

/** All ASCII characters, and those in the code of these folders, except in comments, log messages and tests. */
export async function charactersIn(folders: string[], { withLate = true, passedOver = "" } = {}): Promise<string> {
  const files = folders
    .flatMap((folder) => readdirSync(folder, { recursive: true, encoding: "utf8" }).map((name) => join(folder, name)))
    .filter((file) => /(?<!\.test|\.d)\.(ts|json)$/.test(file) && (withLate || !file.endsWith(".tile.ts")))
    .filter((file) => !passedOver || !file.startsWith(join(passedOver, "/")));
  const unread = withLate ? [UNSEEN] : [UNSEEN, LATE];
  const written = (await Promise.all(files.map((file) => withoutComments(file, unread)))).join("").match(BEYOND_ASCII);
  return ASCII + [...new Set(written)].sort().join("");
}

async function withoutComments(file: string, unread: string[]): Promise<string> {
  const text = readFileSync(file, "utf8");
  if (unread.some((mark) => text.includes(mark)) || !/[^\0-\x7f]|\\u/.test(text)) return "";
  const loader = file.endsWith(".ts") ? "ts" : "json";
  const bare = transform(text, {
    loader,
    charset: "utf8",
    minifyWhitespace: true,
    drop: ["console"],
    legalComments: "none",
  });
  // Syntax errors are reported by the type check, not here.
  return (await bare.catch(() => ({ code: text }))).code;
}
