import { readdirSync, readFileSync } from "node:fs";
import { join } from "node:path";
import { transform } from "esbuild";

const ASCII = String.fromCharCode(...Array.from({ length: 95 }, (_, i) => 32 + i));
const BEYOND_ASCII = /[^\0-\x7f]/gu;
/** In a comment, it says that a file's texts are not worth their letters in every player's download. */
const UNSEEN = "@unseen";

/** All of ASCII, and what the code in these folders writes outside of comments, logs and tests. */
export async function charactersIn(folders: string[], passedOver: string[] = []): Promise<string> {
  const files = folders
    .flatMap((folder) => readdirSync(folder, { recursive: true, encoding: "utf8" }).map((name) => join(folder, name)))
    .filter((file) => /(?<!\.test|\.d)\.(ts|json)$/.test(file))
    .filter((file) => !passedOver.some((folder) => file.startsWith(join(folder, "/"))));
  const written = (await Promise.all(files.map(withoutComments))).join("").match(BEYOND_ASCII);
  return ASCII + [...new Set(written)].sort().join("");
}

async function withoutComments(file: string): Promise<string> {
  const text = readFileSync(file, "utf8");
  if (text.includes(UNSEEN) || !/[^\0-\x7f]|\\u/.test(text)) return "";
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
