import { readdirSync, readFileSync } from "node:fs";
import { join } from "node:path";
import { transform } from "esbuild";

const ASCII = String.fromCharCode(...Array.from({ length: 95 }, (_, i) => 32 + i));
const BEYOND_ASCII = /[^\0-\x7f]/gu;
/** In a comment, it says that a file's texts are not worth their letters in every player's download. */
const UNSEEN = "@unseen";

/** In a comment, it says that no text of a file is on the first screen. */
const LATE = "@late";

/** All of ASCII, and what the code in these folders writes outside of comments, logs and tests. */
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
  // A file that doesn't compile is the type check's to complain of.
  return (await bare.catch(() => ({ code: text }))).code;
}
